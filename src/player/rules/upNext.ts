import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { afterCircuit } from './afterCircuit';
import type { Card } from './DeckModel';
import { decideForward } from './decideForward';
import { exerciseCard } from './exerciseCard';
import { isBenchmark, isDoneInSides, isFirstSideDone } from './exerciseClock';
import { countdownCard, finisherCard, previewCard } from './groupCards';
import { backToBack, currentExercise, exerciseAt, hasSetsLeft, setIndexOf, setsOf } from './places';
import { restAfterSet } from './restAfterSet';
import { comingRestCard } from './restCard';
import { benchmarkRepsCard, benchmarkTimeCard } from './resultCards';
import type { ForwardStep, Move } from './steps';

const { CIRCUIT, EMOM, ROUNDS, TABATA } = ExerciseGroupingTypes;

/** What the next step forward will bring. */
export function upNextCard(view: PlayerView, now: number): Card | null {
  const { stage } = view.state;
  if (stage.kind === 'countdown' || stage.kind === 'finisherChoice' || stage.kind === 'ending') {
    return null;
  }
  const slot = currentExercise(view);
  if (stage.kind === 'confirm' && isCircuitRounds(slot)) {
    const { move, rest } = afterCircuit(view);
    return rest > 0 && move.kind === 'countdown'
      ? comingRestCard(view, rest, now)
      : cardAfterMove(view, move, now);
  }
  return cardAfterStep(view, decideForward(view, 'button', now), now);
}

function cardAfterStep(view: PlayerView, step: ForwardStep, now: number): Card | null {
  const slot = currentExercise(view);
  switch (step.kind) {
    case 'countIn':
      return countdownCard(view, step.into, { isHidden: true });
    case 'confirm':
      if (step.card === 'rounds') return null;
      return step.card === 'time' ? benchmarkTimeCard(view) : benchmarkRepsCard(view, null);
    case 'secondSide':
      return exerciseCard(view, slot, now, { isSecondSide: true, isCounted: true });
    case 'rest':
      return comingRestCard(view, step.seconds, now);
    case 'nextSet':
      return exerciseCard(view, slot, now, {
        set: step.set,
        isSecondSide: false,
        isCounted: true,
      });
    case 'move':
      return cardAfterMove(view, step.to, now);
  }
}

function cardAfterMove(view: PlayerView, move: Move, now: number): Card | null {
  switch (move.kind) {
    case 'exercise':
      return comingExercise(view, move, now);
    case 'preview':
      return previewCard(view, move.into, now);
    case 'countdown': {
      const slot = exerciseAt(view, move.into);
      const isHidden = !!slot && isBenchmark(slot) && view.state.stage.kind !== 'confirm';
      return countdownCard(view, move.into, { isHidden });
    }
    case 'finisherChoice':
      return finisherCard(view, false);
    case 'end':
      return null;
  }
}

const countedInRounds: string[] = [CIRCUIT, EMOM, ROUNDS, TABATA];
const isCountedInRounds = (slot: WorkoutExercise) =>
  countedInRounds.includes(getGroupingTypeForWorkoutExercise(slot));

function comingExercise(
  view: PlayerView,
  { index, newRound }: Extract<Move, { kind: 'exercise' }>,
  now: number,
) {
  const slot = exerciseAt(view, index);
  if (!slot) return null;
  const round = view.store.workoutInProgress.currentActiveRound + Number(newRound);
  const pair = backToBack(view, currentExercise(view));
  const isAlike = pair ? pair.exercises.some(({ id }) => id === slot.id) : !backToBack(view, slot);
  const isAgain = pair?.isLast && pair.exercises[0]?.id === slot.id && !view.state.rest;
  // The last exercise of a superset leads all of them to their next set. One can have fewer.
  const done = setIndexOf(view, currentExercise(view));
  return exerciseCard(view, slot, now, {
    set: isAgain ? Math.min(done + 1, setsOf(view, slot).length) : setIndexOf(view, slot),
    round,
    isSecondSide: false,
    isCounted: isAlike || isCountedInRounds(slot),
  });
}

/** Whether the strip is in view. She can switch it off, but for what she has to know. */
export function showsUpNext(view: PlayerView) {
  const { stage, rest, group } = view.state;
  const slot = currentExercise(view);
  if (isBenchmark(slot) && stage.kind !== 'confirm') return false;
  if (group?.kind === 'emom' && !rest) return false;
  if (!view.store.offlineData.workoutInProgressSettings.disableUpNext) return true;
  const isBetweenSides = isDoneInSides(view, slot) && !isFirstSideDone(view, slot) && !rest;
  const isExerciseOver = !hasSetsLeft(view, slot) && (!!rest || restAfterSet(view) > 0);
  return isExerciseOver || !!backToBack(view, slot) || isBetweenSides;
}
