/*
 * Checks which source wins when the event, the class record and the challenge data give a fact of
 * the same name. One class, one event and one state go through both functions, so the differences
 * in the results come from the order in which each function merges them.
 */
import type { RootState } from '@/store/rootReducer';
import type { LiveWorkout, UserWorkout } from '@/workout/types';
import { onDemandFacts, videoFacts } from './classFacts';

/**
 * There is no workout_length and no is_guide_workout here, which is why the video facts below fall
 * back to 'None' and false.
 */
const workout: LiveWorkout = {
  id: 7,
  name: 'Flow',
  trainer: { id: 1, first_name: 'Coria', last_name: 'Arlen' },
  difficulty: 'BEGINNER',
  workout_colour: 'GUIDE_CHALLENGE',
  workout_duration_minutes: 20,
};
const userWorkout = { is_guide_workout: true, is_competition_challenge_workout: true };
const told = { workout, userWorkout: userWorkout as UserWorkout };
/**
 * Holds just the two slices that the functions read, hence the cast. Class 7 is a favourite, and
 * each kind of challenge has its own name, so the result shows which one was used.
 */
const known = {
  offlineData: {
    profileData: { favourite_workouts: [7] },
    competitionChallengeTrackingInfo: { 'Challenge Name': 'Spring Squats' },
  },
  guides: {
    userGuideChallenge: { guide_challenge: { name: 'Ten Days', trainers: [] }, current_week: 2 },
  },
} as unknown as RootState;

test('what an event says of itself counts for a class of the library, and the record for a video', () => {
  // Both values contradict the record, which has 20 minutes and a favourite told as 'Yes'. Seconds
  // has no counterpart there and must survive in both results.
  const event = { Favourited: 'YES', 'Workout Length': 5, Seconds: 90 };
  expect(onDemandFacts(told, event, known)).toMatchObject({
    ...event,
    'Trainer Name': 'Coria Arlen',
    'Workout Category': 'Guide challenge',
    'Live Workout': true,
    'Guide Workout': true,
    'Challenge Name': 'Ten Days',
  });
  expect(videoFacts(told, event, known)).toMatchObject({
    Seconds: 90,
    Favourited: 'Yes',
    'Workout Length': 'None',
    'Video Workout': true,
    'Guide Workout': false,
    'Challenge Name': 'Spring Squats',
  });
});
