import type { NextGuideData } from '@/programs/types';
import { api } from '@/services/api/clients';

/** What can follow the program that the member has just finished. */
export async function getNextGuideData(): Promise<NextGuideData | undefined> {
  const [, response] = await api.fetch<Partial<NextGuideData>>('/users/guide/next-guide/');
  return response ? { is_last_workout: true, ...response.data } : undefined;
}
