import { rootReducer } from '@/store/rootReducer';
import { storeRelatedUserWorkout } from '@/workout/state/workoutInProgress';
import type { UserWorkout } from '@/workout/types';
import { productFacts, standardFacts } from './trackingFacts';

const start = rootReducer(undefined, { type: 'start' });
const workout = { id: 2001, name: 'Lower Body Power', workout_colour: 'FULL_BODY' };
const planned = (fields: Partial<UserWorkout>): UserWorkout => ({ id: 7, workout, ...fields });

test('without a connection nothing is said of what is hot this week', () => {
  const params = { workout, hotThisWeek: true };
  expect(productFacts({ workout, params }, {}, start)).toMatchObject({
    'Hot This Week': true,
    Offline: false,
    Favourited: 'No',
    'Workout Category': 'Full body',
    'Workout Length': 'None',
  });
  const saved = productFacts({ workout, params: { ...params, offline: true } }, {}, start);
  expect(saved).toMatchObject({ Offline: true });
  expect(saved).not.toHaveProperty('Hot This Week');
});

test("an event's own facts win, but for those of a competition", () => {
  const competitionChallengeTrackingInfo = { 'Competition Challenge Name': 'Peak' };
  const offlineData = { ...start.offlineData, competitionChallengeTrackingInfo };
  const state = { ...start, offlineData };
  const userWorkout = planned({ is_competition_challenge_workout: true });
  const own = { Favourited: 'YES', 'Competition Challenge Name': 'None' };
  expect(productFacts({ workout, userWorkout, params: { workout } }, own, state)).toMatchObject({
    Favourited: 'YES',
    'Competition Challenge Name': 'Peak',
  });
});

test.each([
  [{ is_competition_challenge_workout: true }, { workout_challenge_name: 'Peak' }],
  [{ is_guide_challenge_workout: true }, { workout_onboarding_challenge_name: 'Peak' }],
])('customer data learns the program of the running workout: %o', (kind, fact) => {
  const state = rootReducer(start, storeRelatedUserWorkout(planned(kind)));
  const params = { workout, challenge: { name: 'Peak' } };
  expect(standardFacts({ workout, params }, [], state)).toMatchObject({
    is_workout_downloaded: false,
    workout_name: 'Lower Body Power',
    ...fact,
  });
});
