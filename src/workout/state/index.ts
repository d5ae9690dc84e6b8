import { challengesReducer } from './challenges';
import { circuitInProgressReducer } from './circuitInProgress';
import { exercisesReducer } from './exercises';
import { fifteenMinWorkOutsReducer } from './fifteenMinWorkOuts';
import { liveWorkoutsReducer } from './liveWorkouts';
import { userWorkoutsReducer } from './userWorkouts';
import { workoutInProgressReducer } from './workoutInProgress';
import { workoutsReducer } from './workouts';

export const workoutSlices = {
  challenges: challengesReducer,
  exercises: exercisesReducer,
  workouts: workoutsReducer,
  fifteenMinWorkOuts: fifteenMinWorkOutsReducer,
  userWorkouts: userWorkoutsReducer,
  workoutInProgress: workoutInProgressReducer,
  circuitInProgress: circuitInProgressReducer,
  liveWorkouts: liveWorkoutsReducer,
};
