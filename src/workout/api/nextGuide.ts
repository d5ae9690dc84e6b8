import { api } from '@/services/api/clients';
import { COMPLETED_LAST_GUIDE_WORKOUT } from '@/store/actionTypes';

/** What the member can do after the last workout of her program. */
export type NextGuideData = {
  is_last_workout: boolean;
  value?: string;
  next_guide?: string | number | null;
  next_guide_id?: number | null;
  next_difficulty?: string | null;
  next_frequency?: string | null;
  button_one_text?: string | null;
  button_two_text?: string | null;
};

export async function getNextGuideData(): Promise<NextGuideData | undefined> {
  const [, response] = await api.fetch<Partial<NextGuideData>>('/users/guide/next-guide/');
  return response ? { is_last_workout: true, ...response.data } : undefined;
}

/** The dashboard then celebrates the end of the program. */
export const updateOnLastGuideCompleted = (data: NextGuideData | undefined) =>
  ({ type: COMPLETED_LAST_GUIDE_WORKOUT, payload: { data } }) as const;
