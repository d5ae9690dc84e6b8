/*
 * Checks which texts a workout shows inside and outside a challenge, and how entries are grouped
 * by their workout's group.
 */
import {
  getOnDemandCategory,
  getOnDemandWorkoutDifficulty,
  groupGuideChallengeUserWorkouts,
} from './guideChallenges';

const aWorkout = (group: string, day_number: number) => ({
  workout_colour: 'GUIDE_CHALLENGE',
  guide_challenge_workout_group: { name: group },
  category: { name: 'Cardio' },
  difficulty: 'BEGINNER',
  day_number,
});

test('a challenge shows group and day, another workout category and difficulty', () => {
  const inChallenge = aWorkout('Abs', 3);
  // Group and day stay filled in, which proves that the colour alone switches to category and
  // difficulty.
  const other = { ...inChallenge, workout_colour: 'CARDIO' };
  expect([getOnDemandCategory(inChallenge), getOnDemandWorkoutDifficulty(inChallenge)]).toEqual([
    'Abs',
    'Day 3',
  ]);
  expect([getOnDemandCategory(other), getOnDemandWorkoutDifficulty(other)]).toEqual([
    'Cardio',
    'Beginner',
  ]);
});

test('groups stand in the order of their first workout', () => {
  // Legs comes back after Abs, so the third entry must join the first group instead of opening
  // another.
  const entries = [aWorkout('Legs', 1), aWorkout('Abs', 2), aWorkout('Legs', 3)].map((workout) => ({
    workout,
  }));
  // The wrapping entries come back, not the workouts inside them.
  expect(groupGuideChallengeUserWorkouts(entries)).toEqual([
    { groupName: 'Legs', data: [entries[0], entries[2]] },
    { groupName: 'Abs', data: [entries[1]] },
  ]);
});
