/*
 * Turns the nested groups of a workout into a flat list, a list of groups and a lookup for
 * exercises done back to back. Groups come from the saved copy or from the active workout; empty
 * and skipped ones drop out first, then each slot gets its sets and its index, and then supersets
 * and trisets are joined. The flat list and the lookup are both derived from the finished groups,
 * so all three agree. Slots are copied, never changed in place.
 */
import { ExerciseConstants } from '@/constants/exerciseConstants';
import { EXERCISE_TYPE } from '../enums';
import type {
  ActiveWorkout,
  BackToBackLookup,
  ExerciseGroup,
  FlattenedWorkout,
  TrackedSet,
  UserWorkout,
  WorkoutExercise,
} from '../types';
import { getGroupingTypeForWorkoutExercise } from './grouping';

const { FINISHER, WARM_UP } = ExerciseConstants.exerciseGroup;

type OverviewParams = {
  /** The workout runs from the copy that is saved on the device. */
  offline?: boolean;
  workout?: { id: number } | null;
  workoutCompleted?: boolean;
  userWorkout?: Pick<UserWorkout, 'skipped_warmup' | 'skipped_finisher'> | null;
};

/** Lays a workout out for the player. `getSets` gives the sets of an exercise as the member adjusted them. */
export function getAllWorkoutExercises(
  params: OverviewParams,
  activeWorkout: ActiveWorkout,
  savedWorkouts: Record<string, { exercises?: WorkoutExercise[][] } | undefined>,
  getSets: (slot: WorkoutExercise) => TrackedSet[] | null | undefined,
): FlattenedWorkout {
  // The id that the caller passes wins over that of the active workout. It matters only offline,
  // as the key of the saved copy.
  const workoutId = params.workout?.id ?? activeWorkout.raw?.id ?? '';
  const groups = params.offline ? savedWorkouts[workoutId]?.exercises : activeWorkout.grouped;
  const withIndex = exerciseCounter();

  const exerciseGroups = (groups ?? []).flatMap((group) => {
    const [first] = group;
    // The first slot speaks for its whole group. Leaving here, before `withIndex` runs, also keeps
    // skipped exercises out of the index count.
    if (!first || wasSkipped(first, params)) return [];
    return toExerciseGroup(
      first,
      group.map((slot) => withIndex(isBenchmark(slot) ? slot : { ...slot, sets: getSets(slot) })),
    );
  });

  return {
    allExercises: exerciseGroups.flatMap((group) => group.exercises),
    exerciseGroups,
    backToBackLookup: lookUpBackToBack(exerciseGroups),
  };
}

const isBenchmark = (slot: WorkoutExercise) =>
  getGroupingTypeForWorkoutExercise(slot).includes('BENCHMARK');

/**
 * A skipped warm-up or finisher stays in the list until the workout is complete.
 */
const wasSkipped = (
  { exercise_group: key }: WorkoutExercise,
  { workoutCompleted, userWorkout }: OverviewParams,
) =>
  !!workoutCompleted &&
  ((key === FINISHER && !!userWorkout?.skipped_finisher) ||
    (key === WARM_UP && !!userWorkout?.skipped_warmup));

/** Tells the slots of one exercise apart by how many came before. */
function exerciseCounter() {
  // Lives as long as one call of `getAllWorkoutExercises`, so the count spans all its groups and
  // starts afresh the next time.
  const counts = new Map<number, number>();
  return (slot: WorkoutExercise): WorkoutExercise => {
    const exerciseIndex = counts.get(slot.exercise.id) ?? 0;
    counts.set(slot.exercise.id, exerciseIndex + 1);
    return { ...slot, exercise: { ...slot.exercise, exerciseIndex } };
  };
}

const toExerciseGroup = (first: WorkoutExercise, exercises: WorkoutExercise[]): ExerciseGroup => ({
  repetitions: [joinBackToBack(exercises)],
  group: first.workout_group?.name,
  exercises,
  groupingType: first.workout_group?.grouping_type,
  exerciseGroup: first.exercise_group,
});

const lengths = new Map<string | null | undefined, number>([
  [EXERCISE_TYPE.SUPERSET, 2],
  [EXERCISE_TYPE.TRISET, 3],
]);

/** A superset takes the next exercise along, a triset the next two, whatever these are, as far as there are any. */
function joinBackToBack(slots: readonly WorkoutExercise[]) {
  const entries: (WorkoutExercise | WorkoutExercise[])[] = [];
  let rest = slots;
  while (rest[0]) {
    // Only the first slot of a run decides its length; the techniques of those it takes along are
    // ignored. Two SUPERSET slots in a row thus make one pair, and `slice` stops early when too
    // few are left.
    const joined = rest.slice(0, lengths.get(rest[0].exercise_type) ?? 1);
    entries.push(joined.length > 1 ? joined : rest[0]);
    // `joined` holds at least one slot, because `rest[0]` exists, so the rest shrinks each time
    // and the loop ends.
    rest = rest.slice(joined.length);
  }
  return entries;
}

function lookUpBackToBack(exerciseGroups: readonly ExerciseGroup[]): BackToBackLookup {
  const groups = exerciseGroups.flatMap(({ repetitions: [entries] }) =>
    entries.filter((entry) => Array.isArray(entry)),
  );
  // `index` counts the joined groups of the whole workout, not of one exercise group. If an id
  // occurs twice, its last place wins in both records.
  const places = groups.flatMap((group, index) =>
    group.map(({ id }, position) => ({ id, index, position })),
  );
  return {
    groups,
    exerciseIdToGroup: Object.fromEntries(places.map(({ id, index }) => [id, index])),
    exerciseIdToPosition: Object.fromEntries(places.map(({ id, position }) => [id, position])),
  };
}
