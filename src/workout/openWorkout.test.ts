import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from './openWorkout';
import type { Workout } from './types';

const day = { id: 8 };

test.each<[string, Partial<Workout>]>([
  ['OnDemandOverview', { is_live_workout: true, children: [day] }],
  ['VideoWorkoutScreen', { is_video_workout: true }],
  ['WorkoutChallengeOverview', { type_of_workout: 'standard', children: [day] }],
  // As content pages tell it.
  ['OnDemandOverview', { type_of_workout: 'live_workout', children: [] }],
  ['OnDemandOverview', { type_of_workout: 'guide_challenge' }],
  ['VideoWorkoutScreen', { type_of_workout: 'video_workout' }],
  ['WorkoutOverview', { type_of_workout: 'standard' }],
  ['WorkoutOverview', {}],
])('%s shows %j', (screen, fields) => {
  const navigate = jest.fn();
  const workout = { id: 7, ...fields };
  getCallbackToGoToWorkoutOverview({ navigate } as unknown as Navigation)(workout);
  expect(navigate).toHaveBeenCalledWith(screen, expect.objectContaining({ workout }));
});
