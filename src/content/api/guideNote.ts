import { checkIfArgumentsDefined } from '@/helpers/functions';
import { sendGraphql } from '@/services/api/sendGraphql';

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

type Week = [id?: number | null, difficulty?: string | null, weekNumber?: number | null];

/** The note of a week; null when there is none, or when something of the week is not known. */
export async function findGuideNote(...[id, difficulty, weekNumber]: Week) {
  if (!checkIfArgumentsDefined(id, difficulty, weekNumber)) return [null, { data: null }] as const;
  const [error, response] = await sendGraphql<{
    Content?: { guide?: { note?: GuideNote | null } | null } | null;
  }>('getGuideNote', GET_NOTE, { id, difficulty, weekNumber });
  if (error) return [error, null] as const;
  return [null, { data: response.data.Content?.guide?.note ?? null }] as const;
}

/** As `findGuideNote`, for those who don't ask why there is none. */
export async function fetchGuideNote(...week: Week) {
  const [, response] = await findGuideNote(...week);
  return response?.data ?? null;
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
