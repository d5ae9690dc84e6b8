import { getTrainerFullName } from '@/helpers/trainers';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';

/** Of a workout that she shares. */
export const workoutFacts = ({ name, featured, id, trainer }: CompletedWorkout['workout']) => ({
  'Workout Name': name,
  Featured: !!featured,
  'Workout ID': id,
  'Trainer Name': getTrainerFullName(trainer),
});
