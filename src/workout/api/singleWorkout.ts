import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';

type Id = number | string;

export const getStandardSingleWorkout = (id: Id) =>
  api.fetch<{ id: number }>(path`/workouts/${id}/`);

export const getSingleLiveWorkout = (id: Id) =>
  api.fetch<{ id: number }>(path`/workouts/live-workouts/${id}/`);

export const getSingleGuideChallengeLiveWorkout = (id: Id) =>
  api.fetch<{ id: number }>(path`/workouts/guide-challenges/workouts/${id}/`);
