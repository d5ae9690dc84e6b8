import { CompetitionChallengeNames } from '@/constants/competitionChallengeNames';
import { ContentItemKeys, ContentItemNames } from '@/constants/enums';
import { PlayerText } from '@/constants/texts';
import { getContentDataForKeyByName } from '@/helpers/contentData';
import { WorkoutCompletionFlow } from '@/workout/enums';
import type { CircuitGuideData } from '@/workout/openWorkoutComplete';
import { skippedParts } from '@/workout/state/workoutInProgress';
import { atZero } from '../rules/clocks';
import { completionProps, playerProps, programName } from '../rules/tracking';
import { circuitGroups } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import type { FinishedWorkout } from './PlayerPorts';

const { CIRCUIT, COMPETITION_CHALLENGE } = WorkoutCompletionFlow;

/** A second completion within this time is told at its end. */
const ONCE_IN = 250;

/** The one way out of a workout that is done. */
export function endWorkout(player: PlayerEngine) {
  const { completionFlow } = player.host.workout;
  stopAll(player);
  if (completionFlow === COMPETITION_CHALLENGE) endCompetitionWorkout(player);
  else openWorkoutComplete(player, completionFlow === CIRCUIT ? circuitFacts(player) : {});
}

/** Nothing runs, steps or saves from here on. */
export function stopAll(player: PlayerEngine) {
  player.ports.sound.stop();
  player.set({
    stage: { kind: 'ending' },
    cover: null,
    rest: null,
    group: null,
    setClock: atZero,
  });
}

function openWorkoutComplete(player: PlayerEngine, facts: Partial<FinishedWorkout>) {
  const { host, ports, state } = player;
  ports.host.openWorkoutComplete({
    completedWorkoutGroupData: state.logs.forTime,
    workoutExercises: ports.host.getAllExercisesIds(),
    endDate: new Date(player.now()).toISOString(),
    compareBenchmarkForWorkout: host.compareBenchmarkForWorkout,
    skipCompletionTracking: false,
    onWorkoutComplete: completionTracker(player),
    ...facts,
  });
}

/** Circuits have totals, which the completion screen shows. */
function circuitFacts(player: PlayerEngine): Partial<FinishedWorkout> {
  const { totalCircuitRounds, totalTimeOnAllCircuits } =
    player.ports.store.read().circuitInProgress;
  const circuitGuideData: CircuitGuideData = {
    totalRounds: totalCircuitRounds,
    totalCircuits: circuitGroups(player).length,
    totalTimeOnAllCircuits,
  };
  const { increment } = player.ports.track;
  const trackComplete = completionTracker(player, {
    'Circuit Count': circuitGuideData.totalCircuits,
    'Time On Circuits': totalTimeOnAllCircuits,
    'Total Rounds': totalCircuitRounds,
    'Total Sets': player.state.totals.sets,
  });
  return {
    isCircuitGuide: true,
    circuitGuideData,
    onWorkoutComplete: () => {
      increment('Total Circuit Rounds', totalCircuitRounds);
      increment('Total Circuits', circuitGuideData.totalCircuits);
      increment('Total Circuit Time', totalTimeOnAllCircuits);
      trackComplete();
      player.ports.store.actions.circuitWorkoutComplete(!!player.host.offline);
    },
  };
}

/** The completion is told with what is known now: the screen that tells it may outlive the player. */
function completionTracker(player: PlayerEngine, extra: Record<string, unknown> = {}) {
  const { ports } = player;
  const view = player.view();
  const program = programName(view);
  const props = completionProps(view, ports.host.getMusclesUsedMxpData(), extra, player.now());
  const send = () => {
    ports.track.message('Workout Complete', {
      'Workout Name': view.host.workout.name,
      'Guide Name': program ?? 'None',
    });
    ports.track.product('Workout Complete', { ...playerProps(view), ...props });
    ports.track.increment('Total Weight Lifted', view.state.totals.weight);
    ports.track.increment('Total Rep Count', view.state.totals.reps);
  };
  return () => player.throttle('workoutComplete', ONCE_IN, send);
}

/** A competition's workout is reported from here, and celebrated before she goes back to the competition. */
async function endCompetitionWorkout(player: PlayerEngine) {
  const { host, ports } = player;
  completionTracker(player)();
  ports.track.increment('Jan Challenge Days Completed', 1);
  const answer = await ports.store.actions.finishWorkout(
    {
      workoutId: host.workout.id,
      workoutName: host.workout.name,
      userWorkoutId: host.userWorkout?.id,
      workoutExercises: ports.host.getAllExercisesIds(),
      ...skippedParts(ports.store.read()),
      startDate: host.startDate,
      endDate: new Date(player.now()).toISOString(),
    },
    !!host.offline,
  );
  if (!player.isOpen) return;
  const isFinalChallenge =
    !!answer?.is_final_competition_challenge_workout && isFinalCompetition(player);
  player.set({
    overlay: {
      title: isFinalChallenge ? '' : PlayerText.WORKOUT_COMPLETE,
      subtitle: '',
      endsWorkout: true,
      isFinalChallenge,
    },
  });
}

function isFinalCompetition(player: PlayerEngine) {
  const { contentData } = player.ports.store.read().general;
  const title = getContentDataForKeyByName(
    ContentItemKeys.TITLE,
    ContentItemNames.CHALLENGE_TITLE,
    contentData,
  )?.value;
  return !!title && title === CompetitionChallengeNames.FINAL;
}

/** The overlay of a circuit makes way for the card behind it; that of a workout leads out of the player. */
export function overlayShown(player: PlayerEngine) {
  const { host, ports, state } = player;
  if (!state.overlay?.endsWorkout) {
    player.set({ overlay: null });
  } else if (host.offline) {
    ports.host.close();
  } else if (host.compareBenchmarkForWorkout || host.workout.is_benchmark) {
    openWorkoutComplete(player, { onWorkoutComplete: undefined, skipCompletionTracking: true });
  } else {
    ports.host.openDashboard();
  }
}

/** She quits, but wants the workout to count. */
export function completeOnQuit(player: PlayerEngine, isOffline: boolean) {
  player.set({ totals: { ...player.state.totals, completionType: 'on_quit' } });
  completionTracker(player)();
  stopAll(player);
  player.ports.host.completeWorkoutOnQuit(isOffline);
}

/** She quits without it. */
export function leaveWorkout(player: PlayerEngine) {
  stopAll(player);
  player.ports.host.leaveWorkout();
}
