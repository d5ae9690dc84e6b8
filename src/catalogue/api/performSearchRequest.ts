import { api } from '@/services/api/clients';
import type { Workout } from '@/workout/types';

/** A program, a challenge or a workout. Without a type it is a workout. */
export type WorkoutSearchResult = Omit<Workout, 'trainer'> & {
  type?: string | null;
  trainer_id?: number | null;
  secondary_trainer_id?: number | null;
};

type Answer = { results: WorkoutSearchResult[]; next: string | null };

export const performSearchRequest = (q: string, paginate = true, page?: number) =>
  api.fetch<Answer>('/workouts/search/', { payload: { q, paginate, page } });
