import { fetchPage } from '@/services/api/fetchPage';
import type { Exercise } from '@/workout/types';

/** Exercises of a trainer by a part of their name. */
export const searchExercises = (name: string, trainer?: number) =>
  fetchPage<Exercise>('/exercises/', { payload: { name, trainer_id: trainer } });
