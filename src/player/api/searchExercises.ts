import { api } from '@/services/api/clients';
import type { Exercise } from '@/workout/types';

/** Exercises of a trainer by a part of their name. */
export const searchExercises = (name: string, trainer?: number) =>
  api.fetch<{ results: Exercise[] }>('/exercises/', { payload: { name, trainer_id: trainer } });
