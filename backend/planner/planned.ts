import type { UserWorkout } from '../../src/workout/types';
import { findWorkout } from '../workouts/findWorkout';
import { listed } from '../workouts/workout';

/** A workout in a member's planner. */
export type Planned = Required<Pick<UserWorkout, 'id' | 'date' | 'order' | 'completed'>> &
  Omit<UserWorkout, 'workout'> & {
    member: number;
    workoutId: number;
    /** The member's program that it belongs to. */
    programOfMember?: number;
    /** Her registration for the guide challenge that it belongs to. */
    registration?: number;
    /** The same for a competition. */
    competition?: number;
    /** She has started the workout anew since. That she has done it once stays true. */
    restarted?: boolean;
  };

/** What is planned for whom, on which day. The rest is as for a workout that she chose herself. */
type Plan = Pick<Planned, 'member' | 'workoutId' | 'date'> & Partial<Planned>;

/** Puts a workout behind those of its day. */
export function plan(planner: Planned[], wished: Plan) {
  const sameDay = planner.filter(({ member, date }) => {
    return member === wished.member && date === wished.date;
  });
  const planned: Planned = {
    id: Math.max(70_000, ...planner.map(({ id }) => id)) + 1,
    order: sameDay.length,
    completed: false,
    completed_at: null,
    completion_type: null,
    hide_workout: false,
    is_guide_workout: false,
    is_guide_challenge_workout: false,
    is_competition_challenge_workout: false,
    week_number: null,
    skipped_warmup: false,
    skipped_finisher: false,
    stretch_routine: null,
    benchmark_comparison_id: null,
    ...wished,
  };
  planner.push(planned);
  return planned;
}

/** Puts an entry into its place among those of its day. */
export function placeInDay(planner: Planned[], entry: Planned) {
  const day = planner
    .filter((one) => one !== entry && one.member === entry.member && one.date === entry.date)
    .sort((one, other) => one.order - other.order);
  day.splice(entry.order, 0, entry);
  for (const [order, one] of day.entries()) one.order = order;
}

/** An entry as the REST API shows it. */
export function shown({
  member: _member,
  workoutId,
  programOfMember: _program,
  registration: _registration,
  competition: _competition,
  restarted: _restarted,
  ...entry
}: Planned): UserWorkout {
  const workout = findWorkout(workoutId);
  if (!workout) throw new Error(`There is no workout ${workoutId}.`);
  return {
    ...entry,
    workout: listed(workout),
    is_live_workout: workout.is_live_workout,
    is_video_workout: workout.is_video_workout,
  };
}
