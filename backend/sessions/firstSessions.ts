import type { WorkoutExercise } from '../../src/workout/types';
import type { Planned } from '../planner/planned';
import { findWorkout } from '../workouts/findWorkout';
import type { LoggedSet, Session } from './sessions';

const NOTES = ['Felt strong today.', null, 'Slower on the way down next time.', null, null];

/** What she reached in her first tests, by the kind of test. */
const RESULTS: Record<string, { notes: string; set: LoggedSet }> = {
  BENCHMARK_REPS: { notes: 'BENCHMARK (REPS)', set: { reps: 14, weight: 0, unit: 'KG' } },
  BENCHMARK_TIME: { notes: 'BENCHMARK (TIME)', set: { reps: 0, weight: 0, unit: 'KG', time: 75 } },
  BENCHMARK_WEIGHT: { notes: 'BENCHMARK (WEIGHT)', set: { reps: 5, weight: 14, unit: 'KG' } },
  REP_MAX: { notes: '5 RM', set: { reps: 5, weight: 50, unit: 'KG' } },
};

/** An exercise as she noted it: every week a little heavier. */
function log(slot: WorkoutExercise, planned: Planned, place: number) {
  const result = RESULTS[slot.workout_group?.grouping_type ?? ''];
  const lifted = slot.sets?.filter(({ weight }) => weight) ?? [];
  return {
    exerciseId: `exercise::${slot.exercise.id}`,
    name: slot.exercise.name ?? '',
    index: 0,
    notes: result?.notes ?? NOTES[((planned.week_number ?? 0) + place) % NOTES.length] ?? null,
    loggedAt: planned.completed_at ?? '',
    sets: result
      ? [result.set]
      : lifted.map(
          ({ weight, reps }): LoggedSet => ({
            weight: Number(weight) + (planned.week_number ?? 0),
            reps: reps ?? 0,
            unit: 'KG',
          }),
        ),
  };
}

/** The sessions of the workouts that members have done. */
export const firstSessions = (planner: Planned[]): Session[] =>
  planner
    .filter(({ completed }) => completed)
    .map((planned) => {
      const workout = findWorkout(planned.workoutId);
      const logged = workout?.exercises?.map((slot, place) => log(slot, planned, place)) ?? [];
      return {
        // A session is known by the moment it began.
        sessionId: planned.completed_at ?? '',
        member: planned.member,
        workoutId: `workout::${planned.workoutId}`,
        workoutName: workout?.name ?? '',
        sessionData: null,
        isOpen: false,
        exercises: logged.filter(({ sets }) => sets.length > 0),
      };
    });
