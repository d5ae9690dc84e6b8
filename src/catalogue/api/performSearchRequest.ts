import { fetchPage } from '@/services/api/fetchPage';
import type { Workout } from '@/workout/types';

/** A program, a challenge or a workout. Without a type it is a workout. */
export type WorkoutSearchResult = Omit<Workout, 'trainer'> & {
  type?: string | null;
  trainer_id?: number | null;
  secondary_trainer_id?: number | null;
};

export const performSearchRequest = (q: string, paginate = true, page?: number) =>
  fetchPage<WorkoutSearchResult>('/workouts/search/', { payload: { q, paginate, page } });
