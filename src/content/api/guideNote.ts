import { checkIfArgumentsDefined } from '@/helpers/functions';
import { askContent } from '@/services/api/askContent';

type NotePage = {
  /** HTML */
  content?: string | null;
  videoUrl?: string | null;
  title?: string | null;
  imageUrl?: string | null;
};

/** What a trainer writes on a week of her program, and how to do what the week brings. */
export type GuideNote = NotePage & {
  howTos?: (NotePage & { subtitle?: string | null })[] | null;
};

/** Null when there is none, or when something of the week is not known. */
export async function fetchGuideNote(
  id?: number | null,
  difficulty?: string | null,
  weekNumber?: number | null,
): Promise<GuideNote | null> {
  if (!checkIfArgumentsDefined(id, difficulty, weekNumber)) return null;
  const guide = await askContent<{ note: GuideNote | null }>('getGuideNote', GET_NOTE, 'guide', {
    id,
    difficulty,
    weekNumber,
  });
  return guide?.note ?? null;
}

const GET_NOTE = /* GraphQL */ `
  query getGuideNote($id: Int!, $difficulty: String!, $weekNumber: Int!, $frequency: String) {
    Content {
      guide(id: $id, difficulty: $difficulty, weekNumber: $weekNumber, frequency: $frequency) {
        note {
          content
          videoUrl
          title
          imageUrl
          howTos {
            imageUrl
            title
            subtitle
            content
            videoUrl
          }
        }
      }
    }
  }
`;
