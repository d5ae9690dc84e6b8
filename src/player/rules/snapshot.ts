import { isCircuitRounds, shouldDisplayGroupPreview } from '@/workout/rules/exerciseGroups';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerState, PlayerView } from '../engine/PlayerState';
import { atZero, runningFrom, secondsLeft, secondsOf } from './clocks';
import { restBetweenCircuits } from './crossings';
import { isFinisher } from './decideMove';
import { isBenchmark, isFirstSideDone, isHiit, phaseAt } from './exerciseClock';
import { groupWithClock, isGroupWithClock } from './groupWithClock';
import { neighbours, placeInRest } from './neighbours';
import {
  backToBack,
  circuitsOf,
  currentExercise,
  exerciseAt,
  groupBounds,
  groupKey,
  groupOf,
  indexOf,
  isFirstOfGroup,
  setIndexOf,
} from './places';

// The workout as it is kept in the member's session. Its field names are known here alone.

/** The exercise to go on with: the one that rests, or the first of the group that she is led into. */
export function placeToResume({ state: { stage, rest, position } }: PlayerView) {
  if (stage.kind === 'countdown' || stage.kind === 'preview') return stage.into;
  return rest ? rest.after : position.current;
}

export function toSnapshot(view: PlayerView, now: number): WorkoutInProgressSnapshot {
  const { state, store, host } = view;
  const { activeSetIndexMap, eachSideExerciseMap, currentActiveRound, benchmarkResults } =
    store.workoutInProgress;
  const slot = exerciseAt(view, placeToResume(view)) ?? host.workoutExercise;
  const isEntering = state.stage.kind === 'countdown' || state.stage.kind === 'preview';
  const { group, setClock } = state;
  const rest = runningRest(view);
  return {
    workout: { id: host.workout.id },
    currentWorkoutExerciseId: slot.id,
    // Between circuits it lies on a preview.
    displayedRestAfterSet: !!state.rest,
    isHiitRestPeriod: isHiit(slot) && phaseAt(slot, secondsOf(setClock, now)).isRest,
    isRestPeriodAfterSet: !!rest,
    // Of a group with a clock that is over nothing is left. One that she is led to has not begun.
    ...(isGroupWithClock(slot) &&
      !isEntering && {
        timeRemainingForExerciseGroup: group?.seconds
          ? secondsLeft(group.clock, group.seconds, now)
          : 0,
      }),
    preferences: store.workouts.preferences[host.workout.id],
    currentActiveRound: isEntering ? 0 : currentActiveRound,
    activeSetIndexMap,
    eachSideExerciseMap,
    workoutGroupName: host.workoutGroupName,
    offline: !!host.offline,
    timerTime: isEntering ? 0 : secondsOf(group?.kind === 'forTime' ? group.clock : setClock, now),
    totalRestWithWeightTracker: rest?.seconds ?? 0,
    currentRestWithWeightTracker: rest ? Math.min(rest.seconds, secondsOf(rest.clock, now)) : 0,
    superTrisetProgressLog: setsDoneBackToBack(view),
    roundGroupsCompletionLog: Object.fromEntries(
      Object.entries(state.logs.rounds).map(([key, activeRound]) => [key, { activeRound }]),
    ),
    completedWorkoutGroupData: state.logs.forTime,
    benchmarkResults,
    challenge: host.challenge,
    userWorkout: host.userWorkout ?? null,
    startDate: host.startDate,
    savedTimestamp: new Date(now).toISOString(),
  };
}

function runningRest(view: PlayerView) {
  const { rest, stage } = view.state;
  if (rest) return rest;
  return stage.kind === 'preview' && stage.rest
    ? { clock: stage.rest, seconds: restBetweenCircuits(view, stage.into) }
    : null;
}

/** Of the exercises in supersets and trisets. Those before the current one are a set ahead. */
function setsDoneBackToBack(view: PlayerView) {
  const current = backToBack(view, currentExercise(view));
  const isAhead = (slot: WorkoutExercise) =>
    !view.state.rest &&
    !!current?.exercises.slice(0, current.position).some(({ id }) => id === slot.id);
  return Object.fromEntries(
    view.host.backToBackLookup.groups
      .flat()
      .map((slot) => [slot.id, setIndexOf(view, slot) + Number(isAhead(slot))]),
  );
}

type Resumed = Pick<PlayerState, 'group' | 'logs' | 'position' | 'rest' | 'setClock' | 'stage'>;

/** How the player goes on. The store holds its part of the snapshot already. */
export function fromSnapshot(
  view: PlayerView,
  snapshot: WorkoutInProgressSnapshot,
  now: number,
): Resumed {
  const index = placeOf(view, snapshot);
  const slot = exerciseAt(view, index) ?? view.host.workoutExercise;
  const rest = restOf(snapshot, index, now);
  const logs = logsOf(snapshot);
  const resumed: Resumed = {
    stage: { kind: 'exercise' },
    position: rest ? placeInRest(view, index) : neighbours(view, index),
    rest,
    group: null,
    setClock: isBenchmark(slot) ? { ran: timerOf(snapshot), since: null } : atZero,
    logs,
  };

  const isInStretches = slot.id !== snapshot.currentWorkoutExerciseId;
  const isOnPreview = !!rest && !snapshot.displayedRestAfterSet;
  const isIntroduced =
    !rest && !isInStretches && shouldDisplayGroupPreview(slot) && !hasBegun(view, slot, snapshot);
  if (isOnPreview || isIntroduced) {
    const stage = { kind: 'preview', into: index, rest: rest?.clock ?? null } as const;
    return { ...resumed, rest: null, stage };
  }
  if (isInStretches || isCircuitOver(view, slot, !!rest)) {
    const { end } = groupBounds(view, slot);
    return {
      ...resumed,
      position: { ...resumed.position, next: end },
      rest: rest && { ...rest, canGoBack: false },
    };
  }
  return { ...resumed, ...groupOfSnapshot(view, slot, snapshot, resumed, now) };
}

const timerOf = ({ timerTime = 0 }: WorkoutInProgressSnapshot) => timerTime * 1000;

/** Stretches that she had chosen are no part of the workout. They follow its last exercise before the finisher. */
function placeOf(view: PlayerView, { currentWorkoutExerciseId: id }: WorkoutInProgressSnapshot) {
  const place = indexOf(view, { id });
  if (place >= 0) return place;
  return Math.max(
    0,
    view.host.allExercises.findLastIndex((slot) => !isFinisher(slot)),
  );
}

/** For a workout that has lost the exercise since: as if she had been at the last one that she has begun. */
export function atLastBegun(
  view: PlayerView,
  snapshot: WorkoutInProgressSnapshot,
): WorkoutInProgressSnapshot {
  const { allExercises, workoutExercise } = view.host;
  const slot = allExercises.findLast((one) => setIndexOf(view, one) > 0) ?? workoutExercise;
  return {
    ...snapshot,
    currentWorkoutExerciseId: slot.id,
    currentActiveRound: logsOf(snapshot).rounds[groupKey(slot)] ?? snapshot.currentActiveRound,
    timeRemainingForExerciseGroup: snapshot.timeRemainingForExerciseGroup ?? 0,
  };
}

function restOf(
  snapshot: WorkoutInProgressSnapshot,
  after: number,
  now: number,
): PlayerState['rest'] {
  const seconds = snapshot.totalRestWithWeightTracker ?? 0;
  const isResting = snapshot.displayedRestAfterSet || snapshot.isRestPeriodAfterSet;
  if (!isResting || seconds <= 0) return null;
  const ran = (snapshot.currentRestWithWeightTracker ?? 0) * 1000;
  return { after, clock: runningFrom(now, ran), seconds, place: 'card', canGoBack: true };
}

function logsOf(snapshot: WorkoutInProgressSnapshot): PlayerState['logs'] {
  const rounds = Object.entries(snapshot.roundGroupsCompletionLog ?? {});
  return {
    rounds: Object.fromEntries(
      rounds.map(([key, group]) => [key, (group as { activeRound?: number }).activeRound ?? 0]),
    ),
    forTime: (snapshot.completedWorkoutGroupData ?? {}) as PlayerState['logs']['forTime'],
  };
}

/** Whether she was in the group, and not only led to it. A group with a clock tells it by its time. */
function hasBegun(view: PlayerView, slot: WorkoutExercise, snapshot: WorkoutInProgressSnapshot) {
  if (!isFirstOfGroup(view, slot) || snapshot.currentActiveRound > 0) return true;
  return isGroupWithClock(slot)
    ? snapshot.timeRemainingForExerciseGroup !== undefined
    : setIndexOf(view, slot) > 0 || isFirstSideDone(view, slot);
}

/** Only a finished circuit has a rest. The device remembers it also when the snapshot is older. */
const isCircuitOver = (view: PlayerView, slot: WorkoutExercise, isResting: boolean) =>
  isCircuitRounds(slot) && (isResting || isRemembered(view, slot));

/** It was written down, and she has not begun it once more. */
function isRemembered(view: PlayerView, slot: WorkoutExercise) {
  const { workoutData, isUnderWay, currentActiveCircuit } = view.store.circuitInProgress;
  const circuit = groupOf(view, slot);
  const isBegun = isUnderWay && circuitsOf(view)[currentActiveCircuit] === circuit;
  const written = workoutData.exerciseData?.[circuit?.group ?? ''];
  return workoutData.workoutId === view.host.workout.id && !!written && !isBegun;
}

/** A group with a clock goes on with what is left. A rest in an EMOM is what is left of its minute. */
function groupOfSnapshot(
  view: PlayerView,
  slot: WorkoutExercise,
  snapshot: WorkoutInProgressSnapshot,
  { rest, logs }: Resumed,
  now: number,
): Partial<Resumed> {
  const left = snapshot.timeRemainingForExerciseGroup ?? 0;
  const group = groupWithClock(view, slot, (seconds) =>
    runningFrom(now, seconds ? Math.max(0, seconds - left) * 1000 : timerOf(snapshot)),
  );
  if (group?.kind === 'forTime') return logs.forTime[groupKey(slot)] ? {} : { group };
  if (group?.kind === 'circuit' && left === 0) {
    const rounds = String(snapshot.currentActiveRound);
    return { stage: { kind: 'confirm', card: 'rounds', rounds, seconds: 0 }, group };
  }
  if (!group || left === 0) return {};
  return {
    group,
    rest: rest && { ...rest, clock: runningFrom(now), seconds: left % 60 || 60 },
  };
}
