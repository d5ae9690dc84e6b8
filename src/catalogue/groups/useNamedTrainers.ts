import { present } from '@/helpers/lists';
import { useTrainers } from '@/programs/state/useTrainers';
import type { Workout } from '@/workout/types';

/** The workouts with their trainers, of whom content pages tell only the id. */
export function useNamedTrainers(workouts?: readonly Workout[] | null) {
  const trainers = useTrainers();
  return present(workouts).map((workout) =>
    workout.trainer
      ? workout
      : { ...workout, trainer: trainers.find(({ id }) => id === workout.trainer_id) },
  );
}
