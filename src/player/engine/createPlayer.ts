import { currentExercise } from '../rules/places';
import { selectDeck } from '../rules/selectDeck';
import { exerciseProps } from '../rules/tracking';
import { keepTime, pauseClocks, runClocks } from './clock';
import { completeOnQuit, leaveWorkout, overlayShown } from './completion';
import { enterResult, trackConfirmed, trackTimeEdit } from './confirm';
import { finishCountdown, startCountdown } from './countdown';
import { closeCover, dropCover, openCover, pause, play } from './cover';
import { chooseFinisher, chooseStretchRoutine, completeWithoutFinisher } from './finisher';
import { saveLog } from './log';
import { open, showRest, startFromRest } from './open';
import type { Player } from './Player';
import { PlayerEngine } from './PlayerEngine';
import type { PlayerPorts } from './PlayerPorts';
import type { HostProps } from './PlayerState';
import { trackSkippedRest } from './rest';
import { resume } from './resume';
import { save } from './save';
import { setsChanged } from './sets';
import {
  finishGroup,
  leaveCountdown,
  restartCircuit,
  skipCountdown,
  skipGroup,
  skipOptionalGroup,
} from './skip';
import { back, forward } from './step';
import { watchClocks } from './ticks';
import { track } from './track';

/** A player at the exercise that the host shows. */
export function createPlayer(ports: PlayerPorts, host: HostProps): Player {
  const player: PlayerEngine = new PlayerEngine(ports, host, () => watchClocks(player));
  let deck: ReturnType<typeof selectDeck> | null = null;
  let isResting = false;
  player.subscribe(() => {
    deck = null;
    const { rest } = player.state;
    if (isResting === !!rest) return;
    isResting = !!rest;
    ports.host.onRestPeriodChanged(isResting);
  });
  const stopFollowingApp = followApp(player);

  /** Those who follow hear of all that an operation changes at once. */
  const operation =
    <Values extends unknown[], Result>(run: (player: PlayerEngine, ...values: Values) => Result) =>
    (...values: Values) =>
      player.batch(() => {
        keepTime(player);
        return run(player, ...values);
      });

  player.batch(() => open(player, true));

  return {
    getDeck: () => {
      deck ??= selectDeck(player.view(), player.now());
      return deck;
    },
    subscribe: player.subscribe,
    onTick: player.onTick,
    now: player.now,
    update: operation(update),
    close: () => {
      stopFollowingApp();
      player.batch(() => dropCover(player));
      player.close();
    },

    forward: operation((_, by = 'button') => forward(player, by)),
    back: operation((_, by = 'button') => back(player, by)),
    play: operation(play),
    pause: operation(pause),

    open: operation(openCover),
    closeCover: operation(closeCover),

    enter: operation(enterResult),
    confirm: operation(() => {
      trackConfirmed(player);
      forward(player, 'button');
    }),
    editTime: operation(trackTimeEdit),

    leaveCountdown: operation(leaveCountdown),
    skipCountdown: operation(skipCountdown),
    finishCountdown: operation(finishCountdown),

    leavePreview: operation(() => ports.host.hide()),
    skipOptionalGroup: operation(skipOptionalGroup),

    skipRest: operation(() => {
      trackSkippedRest(player);
      forward(player, 'button');
    }),
    showRest: operation(showRest),
    startFromRest: operation(startFromRest),

    finishGroup: operation(finishGroup),
    skipGroup: operation(skipGroup),
    restartCircuit: operation(restartCircuit),
    openOverview: operation(() => {
      dropCover(player);
      ports.host.onMinimise();
    }),

    chooseFinisher: operation(chooseFinisher),
    chooseStretchRoutine: operation(chooseStretchRoutine),
    completeWorkout: operation(completeWithoutFinisher),

    saveLog: operation(saveLog),
    setsChanged: operation(setsChanged),

    completeOnQuit: operation(completeOnQuit),
    leaveWorkout: operation(leaveWorkout),
    overlayShown: operation(overlayShown),

    track: operation(track),
    getExercisePropsForTracking: (slot) => {
      const view = player.view();
      return exerciseProps(view, slot ?? currentExercise(view));
    },

    minimise: () => ports.host.onMinimise(),
    restore: () => ports.host.onRestore(),
    quit: () => ports.host.quit(),
    swapExercise: ports.host.swapExercise,
    closeQuitCard: () => ports.host.hideQuitWorkoutCard(),

    resume: operation(resume),
    preventGoBack: () => {
      const { kind } = player.state.stage;
      return kind === 'ending' || (kind === 'finisherChoice' && !!player.moving);
    },
    minimised: operation(() => {
      if (player.state.cover !== 'pause') dropCover(player);
    }),
    restored: operation(() => {
      // In the overview she can have swapped the exercise.
      setsChanged(player);
      const isWaiting = player.state.cover === 'pause' || player.host.showQuitWorkoutCard;
      // Nobody can start the clock of a rest.
      if (player.state.rest && !isWaiting) play(player);
    }),
  };
}

function update(player: PlayerEngine, host: HostProps) {
  const before = player.host;
  const { workoutExercise, reinitialiseInProgress } = before;
  player.host = host;
  const names = Object.keys(host) as (keyof HostProps)[];
  if (names.some((name) => host[name] !== before[name])) player.changed();
  const isOther =
    workoutExercise.id !== host.workoutExercise.id ||
    reinitialiseInProgress !== host.reinitialiseInProgress;
  if (isOther) open(player, false);
  if (!!before.showQuitWorkoutCard !== !!host.showQuitWorkoutCard) followQuitCard(player);
}

/** The workout waits while she is asked why she quits. The group that was counted in is counted in again. */
function followQuitCard(player: PlayerEngine) {
  const { stage } = player.state;
  if (player.host.showQuitWorkoutCard) {
    player.cancel('countdown');
    player.clocksBeforeQuit = pauseClocks(player);
  } else if (stage.kind === 'countdown') {
    startCountdown(player, stage.into, stage.first);
  } else if (stage.kind === 'exercise' || stage.kind === 'preview') {
    runClocks(player, player.clocksBeforeQuit);
  }
}

/** Before the phone may end the app, it is kept how far she is. */
function followApp(player: PlayerEngine) {
  const appState = () => player.ports.store.read().general.appState;
  let before = appState();
  return player.ports.store.subscribe(() => {
    const now = appState();
    if (now === before) return;
    before = now;
    player.batch(player.watchClocks);
    if (now === 'active') return;
    // What she has typed waits in the open card.
    if (player.state.cover === 'weightTracker') player.batch(() => saveLog(player));
    save(player);
  });
}
