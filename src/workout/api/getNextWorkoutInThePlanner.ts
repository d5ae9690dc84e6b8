import { api } from '@/services/api/clients';
import type { UserWorkout } from '../types';

/** The planned workout that comes next; null when there is none or the call fails. */
export async function getNextWorkoutInThePlanner(): Promise<UserWorkout | null> {
  const [, response] = await api.fetch<UserWorkout | null>('/users/workouts/next-planner-workout/');
  return response?.data?.workout ? response.data : null;
}
