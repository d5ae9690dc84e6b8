import { PlayerText } from '@/constants/texts';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { shouldHideWeightTrackerDuringRest } from '@/workout/rules/benchmarkCards';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { summariseSets } from '@/workout/rules/formatSets';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { PlayerView } from '../engine/PlayerState';
import { runningFrom, secondsLeft, secondsOf } from './clocks';
import type { CardOf, Timing } from './DeckModel';
import { decideBackward } from './decideBackward';
import { progressOf, summaryOf } from './exerciseCard';
import { isTimedGroup, phaseAt } from './exerciseClock';
import { currentExercise, nextExercise, setIndexOf, setsOf, shownExercise } from './places';

const { CIRCUIT, EMOM, TABATA } = ExerciseGroupingTypes;

type RestCard = CardOf<'rest'>;

/** The rest that runs: after a set, or between the phases of a HIIT exercise. */
export function restCard(view: PlayerView, now: number): RestCard {
  const { rest, setClock } = view.state;
  if (rest) {
    const timing = { clock: rest.clock, until: rest.seconds, total: rest.seconds };
    const isOver = secondsLeft(rest.clock, rest.seconds, now) === 0;
    return cardOf(
      view,
      now,
      timing,
      isOver ? labelAfter(view, rest.seconds) : PlayerText.SKIP_REST,
    );
  }
  const slot = currentExercise(view);
  const { endsAt } = phaseAt(slot, secondsOf(setClock, now));
  const timing = { clock: setClock, until: endsAt, total: slot.rest_time ?? 0 };
  return { ...cardOf(view, now, timing, PlayerText.NEXT_EXERCISE), digits: 'phase' };
}

/** The rest that comes after this set, or what is left of the minute of an EMOM. */
export function comingRestCard(view: PlayerView, seconds: number, now: number): RestCard {
  const { group } = view.state;
  const minute = { clock: group?.clock ?? runningFrom(now), until: secondsOfMinute(view, now) };
  const timing: Timing =
    group?.kind === 'emom'
      ? { ...minute, total: seconds }
      : { clock: { ran: 0, since: null }, until: seconds, total: seconds };
  return cardOf(view, now, timing, PlayerText.SKIP_REST);
}

/** When the minute of an EMOM ends, on the clock of the group. */
function secondsOfMinute({ state: { group } }: PlayerView, now: number) {
  if (!group?.seconds) return 0;
  const left = secondsLeft(group.clock, group.seconds, now);
  return group.seconds - Math.floor((left - 1) / 60) * 60;
}

function labelAfter(view: PlayerView, seconds: number) {
  return seconds === view.host.workout.rest_between_sets
    ? PlayerText.NEXT_SET
    : PlayerText.NEXT_EXERCISE;
}

function cardOf(view: PlayerView, now: number, timing: Timing, label: string): RestCard {
  const { host, store } = view;
  const slot = currentExercise(view);
  const type = getGroupingTypeForWorkoutExercise(slot);
  const set = setIndexOf(view, slot);
  const isLast = !!view.state.rest && !nextExercise(view) && set >= setsOf(view, slot).length;
  const round = store.workoutInProgress.currentActiveRound;
  return {
    kind: 'rest',
    testID: `restCard${timing.total}`,
    name: shownExercise(view, slot).name ?? '',
    summary: summariseSets(summaryOf(view, slot)).toUpperCase(),
    // The rounds of a circuit are asked before its rest.
    progress: isCircuitRounds(slot) ? null : progressOf(view, slot, { set, round }),
    timing,
    digits: type === TABATA ? 'bare' : 'clock',
    canMinimise: type !== EMOM && type !== CIRCUIT && type !== TABATA,
    canLog: !shouldHideWeightTrackerDuringRest(slot, isTimedGroup(slot)),
    isOffline: !!host.offline,
    footer:
      type === EMOM
        ? { kind: 'pause' }
        : {
            kind: 'steps',
            canGoBack: !!decideBackward(view, now),
            label: isLast ? PlayerText.FINISH : label,
          },
  };
}
