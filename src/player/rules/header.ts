import { PlayerText } from '@/constants/texts';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getExerciseGroupDisplayName } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { secondsOf } from './clocks';
import { restBetweenCircuits } from './crossings';
import type { HeaderModel, HeaderTime, Timing } from './DeckModel';
import {
  currentSet,
  isBenchmark,
  isHiit,
  isTimedExercise,
  isTimedGroup,
  phaseAt,
  secondsOfSet,
  setTiming,
} from './exerciseClock';
import { currentExercise, groupExercises } from './places';

const { BENCHMARK_WEIGHT } = ExerciseGroupingTypes;

/** In seconds, of a set without a time. */
const LENGTH_OF_SET = 60;

/** Whether a HIIT exercise is in one of its rests. */
export function isPhaseRest(view: PlayerView, now: number) {
  const slot = currentExercise(view);
  return isHiit(slot) && phaseAt(slot, secondsOf(view.state.setClock, now)).isRest;
}

export function headerOf(view: PlayerView, now: number): HeaderModel | null {
  const { stage, rest, cover } = view.state;
  if (view.host.showQuitWorkoutCard) return { kind: 'quit' };
  if (stage.kind === 'preview' && stage.rest) {
    const seconds = restBetweenCircuits(view, stage.into);
    const timing = { clock: stage.rest, until: seconds, total: seconds };
    return { kind: 'rest', time: { timing, completeAt: null } };
  }
  const isAsked = stage.kind === 'confirm' && stage.card !== 'rounds';
  if (stage.kind !== 'exercise' && !isAsked) return null;
  if (cover === 'pause') return { kind: 'paused', time: timeOf(view) };
  if (rest?.place === 'card' || isPhaseRest(view, now))
    return { kind: 'rest', time: groupTime(view) };

  const slot = currentExercise(view);
  const exercises = groupExercises(view, slot);
  const place = exercises.findIndex(({ id }) => id === slot.id) + 1;
  return {
    kind: 'group',
    title: inWords(getExerciseGroupDisplayName(slot.exercise_group)),
    subtitle: PlayerText.placeInGroup(place, exercises.length),
    time: timeOf(view),
  };
}

/** "Stretch & Recover" and "UPPER_BODY" as STRETCH RECOVER and UPPER BODY. */
const inWords = (name: string) =>
  (name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join(' ').toUpperCase();

/** What is left of an EMOM or a circuit. */
function groupTime({ state: { group } }: PlayerView): HeaderTime | null {
  if (!group?.seconds) return null;
  const timing = { clock: group.clock, until: group.seconds, total: group.seconds };
  return { timing, completeAt: null };
}

/** The time of the exercise, or of its group. */
export function timeOf(view: PlayerView): HeaderTime | null {
  const paced = groupTime(view);
  if (paced) return paced;
  const slot = currentExercise(view);
  return view.store.workoutInProgress.workoutStarted && hasTime(view, slot)
    ? { timing: exerciseTiming(view, slot), completeAt: completeAt(view, slot) }
    : null;
}

const hasTime = (view: PlayerView, slot: WorkoutExercise) =>
  isHiit(slot) ||
  isTimedGroup(slot) ||
  isTimedExercise(view, slot) ||
  (isBenchmark(slot) && getGroupingTypeForWorkoutExercise(slot) !== BENCHMARK_WEIGHT);

function exerciseTiming(view: PlayerView, slot: WorkoutExercise): Timing {
  const { group } = view.state;
  const isForTime = group?.kind === 'forTime' && secondsOfSet(view, slot) === null;
  return isForTime ? { clock: group.clock, until: null, total: 0 } : setTiming(view, slot);
}

/** Where a time that counts up looks complete. */
const completeAt = (view: PlayerView, slot: WorkoutExercise) =>
  secondsOfSet(view, slot) === null && !isBenchmark(slot) && !isHiit(slot)
    ? currentSet(view, slot)?.time || LENGTH_OF_SET
    : null;
