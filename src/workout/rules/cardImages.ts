import { GuideConstants } from '@/constants/guideConstants';
import { workoutTypeFullDisplayNames } from '@/constants/workoutTypes';

const challenge: number = require('@/images/challenge-min.jpg');
const workout: number = require('@/images/workout.png');

const { DERUD, DEVURU } = GuideConstants.trainerFirstNames;

const finishers = new Map<string | undefined, number>([
  [DERUD, require('@/images/workouts/Finisher_Derud.jpg')],
  [DEVURU, require('@/images/workouts/Finisher_Devuru.jpg')],
]);
const stretches = new Map<string | undefined, number>([
  [DERUD, require('@/images/workouts/StretchRecover_Derud.jpg')],
  [DEVURU, require('@/images/workouts/StretchRecover_Devuru.jpg')],
]);

/** The picture of a section of the catalogue that has none of its own. */
export const getRequiredImage = (section?: string) =>
  section === workoutTypeFullDisplayNames.CHALLENGE ? challenge : workout;

// The trainer's pictures of the two ways to end a workout.
export const getFinisherCardImage = (trainerName?: string | null) =>
  finishers.get(trainerName?.toLowerCase()) ?? workout;
export const getSRCardImage = (trainerName?: string | null) =>
  stretches.get(trainerName?.toLowerCase()) ?? workout;
