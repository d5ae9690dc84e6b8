import type { WorkoutTabContentScreen } from '../types';
import { pageItemFields, pageSectionFields } from './sectionFields';
import { sendWorkoutTabQuery } from './sendWorkoutTabQuery';

/** Null when there is no such page, and when the call fails. */
export async function fetchWorkoutTabV2ContentScreen(screenId: string) {
  const [, response] = await sendWorkoutTabQuery<{
    contentScreen: WorkoutTabContentScreen | null;
  }>('getContentScreen', GET_CONTENT_SCREEN, { screenId });
  return response?.data.WorkoutsV2?.contentScreen ?? null;
}

const GET_CONTENT_SCREEN = `
  query getContentScreen($screenId: String!) {
    WorkoutsV2 {
      contentScreen(screenId: $screenId) {
        id
        name
        description
        homeOnly
        enableHomeOnlyToggler
        items { ${pageItemFields} }
        sections { ${pageSectionFields} }
      }
    }
  }
`;
