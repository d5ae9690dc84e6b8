import { challengeToWorkoutGroup } from './challengeToWorkoutGroup';

test('challenges stand in groups from easy to hard', () => {
  const difficulties = ['ADVANCED', 'BEGINNER', 'OPEN_LEVEL', 'BEGINNER', null];
  const workouts = difficulties.map((difficulty, id) => ({
    id,
    difficulty,
    is_home_workout: id === 1 || id === 4,
  }));
  const { workoutGroup, ...totals } = challengeToWorkoutGroup(workouts);
  expect(totals).toEqual({ totalWorkouts: 4, totalHomeOnlyWorkouts: 1 });
  expect(workoutGroup.children).toEqual([
    { name: 'Beginner', children: [workouts[1], workouts[3]] },
    { name: 'Advanced', children: [workouts[0]] },
    { name: 'Open level', children: [workouts[2]] },
  ]);
});
