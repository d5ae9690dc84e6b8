import { EXERCISE_TYPE, EXERCISE_GROUPING as Grouping } from '@/constants/contentModel';
import { getExerciseTypeDisplayName } from '@/constants/exerciseConstants';
import { AppStrings } from '@/constants/texts';
import { numToWords } from '@/helpers/numberWords';
import { counted } from '@/helpers/texts';
import { getRepsToDisplayFromSet } from './getRepsToDisplayFromSet';
import { secondsToMinutesAndSeconds } from './secondsToMinutesAndSeconds';

const { EACH, FIRST, MINUTE, MINUTES, SECOND, SIDE } = AppStrings.workouts;

export type SummarisedSet = {
  reps?: number | null;
  max_reps?: number | null;
  /** Seconds */
  time?: number | null;
  sub_sets?: readonly { reps?: number | null }[] | null;
};

export type SetSummary = {
  sets: readonly SummarisedSet[];
  exerciseType?: string | null;
  requiresBothSides?: boolean | null;
  /** Names this set or round, counted from 0, in place of how many there are. */
  current?: number;
  /** The player runs the sides one after the other. */
  sidesInTurn?: boolean;
  isSecondSide?: boolean;
  isTimed?: boolean;
  grouping?: string | null;
  rounds?: number | null;
  asMaxReps?: boolean;
  workoutExercise?: {
    active_time?: number | null;
    workout_group?: { use_workout_exercise_times?: boolean | null } | null;
  } | null;
};

const countedInRounds: unknown[] = [
  Grouping.Tabata,
  Grouping.Emom,
  Grouping.Rounds,
  Grouping.ForTime,
];

const repsOf = (sets?: readonly { reps?: number | null }[] | null) =>
  (sets ?? []).flatMap(({ reps }) => reps ?? []).join(', ');

/** A ladder by its ends: "2, 4... 10, 12". */
function ladderText(sets: readonly SummarisedSet[]) {
  if (!sets.length) return '';
  const start = repsOf(sets.slice(0, sets.length > 2 ? 2 : 1));
  const end = repsOf(sets.slice(sets.length > 3 ? -2 : -1));
  return `${start}${sets.length > 4 ? '...' : ','} ${end}`;
}

function repsText({ sets, exerciseType, grouping }: SetSummary) {
  if (exerciseType === EXERCISE_TYPE.Dropset) return repsOf(sets[0]?.sub_sets);
  if (exerciseType === EXERCISE_TYPE.PyramidSet) return '';
  return grouping === Grouping.Ladders
    ? ladderText(sets.filter(({ reps }) => reps))
    : getRepsToDisplayFromSet(sets[0]);
}

/** In some groups the time stands with the exercise, whatever its sets say. */
const hasOwnTime = ({ workoutExercise }: SetSummary) =>
  !!workoutExercise?.workout_group?.use_workout_exercise_times;

function timeText(summary: SetSummary) {
  const { sets, grouping, asMaxReps, workoutExercise } = summary;
  if (!sets[0]?.time && !hasOwnTime(summary)) return '';
  if (grouping === Grouping.BenchmarkReps && asMaxReps) return 'Max Reps';
  const total = (hasOwnTime(summary) ? workoutExercise?.active_time : sets[0]?.time) ?? 0;
  const { minutes, seconds } = secondsToMinutesAndSeconds(total);
  return [minutes && counted(minutes, MINUTE), seconds && counted(seconds, SECOND)]
    .filter(Boolean)
    .join(' ');
}

function pyramidText(summary: SetSummary) {
  const { sets } = summary;
  if (!sets[0]?.time || hasOwnTime(summary)) {
    const reps = sets.some((set) => set.reps) && `${repsOf(sets)} Reps`;
    return [reps, timeText(summary)].filter(Boolean).join(' ');
  }
  const minutes = sets.map(({ time }) => Math.floor((time ?? 0) / 60) || '');
  return `${minutes.join(', ')} ${MINUTES}`;
}

function amountText(summary: SetSummary) {
  const reps = repsText(summary);
  if (reps) return `${reps} Reps`;
  return summary.exerciseType === EXERCISE_TYPE.PyramidSet
    ? pyramidText(summary)
    : timeText(summary);
}

function countText({ sets, current, grouping, rounds }: SetSummary) {
  const inRounds = countedInRounds.includes(grouping);
  if (current !== undefined) {
    const unit = inRounds || grouping === Grouping.Circuit ? 'ROUND' : 'SET';
    return `${unit} ${numToWords(current + 1).toUpperCase()}`;
  }
  if (inRounds) return `${rounds ?? 0} ROUND${(rounds ?? 0) > 1 ? 'S' : ''}`;
  return `${sets.length} Set${sets.length > 1 ? 's' : ''}`;
}

function sideText(summary: SetSummary) {
  const { grouping, sets } = summary;
  if (!summary.requiresBothSides) return '';
  if (grouping?.includes('BENCHMARK') || grouping === Grouping.Tabata) return '';
  const inTurn =
    summary.sidesInTurn && grouping !== Grouping.Emom && (summary.isTimed || sets[0]?.time);
  if (!inTurn) return ` ${EACH} ${SIDE}`;
  return ` ${summary.isSecondSide ? SECOND : FIRST} ${SIDE}`;
}

function typeText(exerciseType?: string | null) {
  if (!exerciseType) return '';
  const name = getExerciseTypeDisplayName(exerciseType);
  return exerciseType === EXERCISE_TYPE.UntilFailure ? ` ${name}` : ` (${name})`;
}

/** What an exercise asks for, in a line: "3 Sets | 12 Reps Each Side". */
export function summariseSets(summary: SetSummary) {
  const { sets, grouping, exerciseType } = summary;
  if (grouping === Grouping.RepMax && sets[0]?.reps) return `${sets[0].reps} REPS`;
  const amount = `${amountText(summary)}${sideText(summary)}${typeText(exerciseType)}`.trimStart();
  // Editors may have left it open.
  const isOpen = sets.length > 0 && !amount;
  return isOpen ? countText(summary) : `${countText(summary)} | ${amount}`;
}

/** `summariseSets` with its values in a row. */
export const formatSets = (
  sets: readonly SummarisedSet[],
  exerciseType?: string | null,
  requiresBothSides?: boolean | null,
  showCurrent?: boolean,
  currentIndex = 0,
  sidesInTurn?: boolean,
  _activeSetIndex?: number,
  isSecondSide?: boolean,
  isTimed?: boolean,
  grouping?: string | null,
  rounds?: number | null,
  asMaxReps?: boolean,
  workoutExercise?: SetSummary['workoutExercise'],
) =>
  summariseSets({
    sets,
    exerciseType,
    requiresBothSides,
    current: showCurrent ? currentIndex : undefined,
    sidesInTurn,
    isSecondSide,
    isTimed,
    grouping,
    rounds,
    asMaxReps,
    workoutExercise,
  });
