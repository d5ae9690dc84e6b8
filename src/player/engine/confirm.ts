import { Format } from '@/helpers/durations';
import { e2eTesting } from '@/helpers/e2eTesting';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getNoteContentForWorkoutExercise } from '@/workout/rules/benchmarkTexts';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import { selectWeightUnit } from '@/workout/state/weightUnit';
import { paused, secondsOf } from '../rules/clocks';
import { currentExercise, groupKey, shownExercise } from '../rules/places';
import { plannedReps } from '../rules/plannedReps';
import { bestEarlierScore, guidePosition } from '../rules/tracking';
import { readWeight, readWholeNumber } from '../rules/typedNumbers';
import { closeCircuit } from './circuit';
import { logResult } from './log';
import type { Result } from './Player';
import type { PlayerEngine } from './PlayerEngine';
import type { PlayerView, Stage } from './PlayerState';
import { track } from './track';

const { REP_MAX } = ExerciseGroupingTypes;

type Confirmation = Extract<Stage, { kind: 'confirm' }>;

const strengthTest = (view: PlayerView) => ({
  'Strength Test Name': currentExercise(view).workout_group?.name,
  'Guide Position': guidePosition(view),
});

/** Asks for the result of a benchmark or of a group. All time stands still. */
export function openConfirmation(player: PlayerEngine, card: Confirmation['card']) {
  const { setClock, group } = player.state;
  const now = player.now();
  const view = player.view();
  const stillGroup = group && { ...group, clock: paused(group.clock, now) };
  player.set({ setClock: paused(setClock, now), group: stillGroup });
  if (card === 'time') {
    player.set({ stage: { kind: 'confirm', card, seconds: secondsOf(setClock, now) } });
  } else if (card === 'reps') {
    const nothing = e2eTesting() ? '10' : '';
    const reps = plannedReps(view, currentExercise(view)) ?? nothing;
    player.set({ stage: { kind: 'confirm', card, reps, weight: nothing } });
    track(player, 'Record Reps Edit Initiated', strengthTest(view));
  } else {
    const seconds = group ? secondsOf(group.clock, now) : 0;
    player.set({ stage: { kind: 'confirm', card, rounds: '', seconds } });
  }
}

export function enterResult(player: PlayerEngine, result: Result) {
  const { stage } = player.state;
  if (stage.kind === 'confirm') player.set({ stage: { ...stage, ...result } as Confirmation });
}

/** What she has entered is kept with the workout, and in her log. */
export function storeResult(player: PlayerEngine, view: PlayerView, stage: Confirmation) {
  const slot = currentExercise(view);
  const { actions } = player.ports.store;
  const done = { workoutExercise: slot, exercise: shownExercise(view, slot) };
  const note = getNoteContentForWorkoutExercise(slot);
  if (stage.card === 'time') {
    logResult(player, { reps: 0, time: stage.seconds }, note);
    actions.storeBenchmarkResult({ ...done, time: stage.seconds });
  } else if (stage.card === 'reps') {
    const reps = readWholeNumber(stage.reps);
    const metric = selectWeightUnit(view.store);
    logResult(player, { reps, time: 0, weight: stage.weight, metric }, note);
    actions.storeBenchmarkResult({ ...done, reps, weight: readWeight(stage.weight) });
  } else if (isCircuitRounds(slot)) {
    closeCircuit(player, readWholeNumber(stage.rounds), false);
  } else if (slot.workout_group) {
    const { logs } = player.state;
    const timed = { ...slot.workout_group, totalTimeSpent: stage.seconds };
    const forTime = { ...logs.forTime, [groupKey(slot)]: timed };
    player.set({ group: null, logs: { ...logs, forTime } });
  }
}

/** The button "Confirm" tells what she has entered, and what it was before. */
export function trackConfirmed(player: PlayerEngine) {
  const { stage } = player.state;
  const view = player.view();
  const slot = currentExercise(view);
  if (stage.kind !== 'confirm' || stage.card === 'rounds') return;
  if (stage.card === 'time') {
    track(player, 'Record Time Edit Activated', {
      'New Record Time': Format.timeForDisplay(stage.seconds),
      ...strengthTest(view),
      'Previous Record Time': bestEarlierScore(view, slot, 'time')?.time ?? 0,
    });
    return;
  }
  const previous = bestEarlierScore(view, slot, 'reps');
  const reps = slot.workout_group?.number_of_rep_max || stage.reps;
  track(player, 'Record Reps Edit Activated', {
    'New Record Reps': stage.reps || 0,
    'New Record Weight': stage.weight || 0,
    ...strengthTest(view),
    'Grouping type': slot.workout_group?.grouping_type,
    'Previous Record Reps': previous?.reps ?? 0,
    'Previous Record Weight': previous?.weight ?? 0,
    ...(getGroupingTypeForWorkoutExercise(slot) === REP_MAX && {
      [`${reps}RM`]: `${stage.weight}${selectWeightUnit(view.store)}`,
    }),
  });
}

/** She opens the wheel for her time. */
export function trackTimeEdit(player: PlayerEngine) {
  const view = player.view();
  track(player, 'Record Time Edit Initiated', {
    'Measured Record Time': Format.timeForDisplay(secondsOf(player.state.setClock, player.now())),
    ...strengthTest(view),
  });
}
