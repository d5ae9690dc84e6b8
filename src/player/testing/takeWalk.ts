import { toggleSetting } from '@/store/offlineData/workoutInProgressSettings';
import { addSet, removeSet } from '@/workout/state/loggedSets';
import { Random } from '@/workout/sync/stories/random';
import type { DeckModel } from '../rules/DeckModel';
import { aRandomWorkout } from './aRandomWorkout';
import { aWorkout, plain } from './aWorkout';
import { nameOf, type PlayerRun, runPlayer } from './runPlayer';

const STEPS = 40;
const SECOND = 1000;

type Walk = { p: PlayerRun; random: Random; faults: string[] };
type Way = {
  /** Whether anything on the screen leads there. */
  isOpen?: (deck: DeckModel, p: PlayerRun) => boolean;
  go: (walk: Walk) => unknown;
};

const controls = ({ current }: DeckModel) =>
  current?.kind === 'exercise' ? current.controls : null;
const isPaused = ({ cover }: DeckModel) => cover?.kind === 'pause';
const isBare = ({ cover, overlay }: DeckModel) => !cover && !overlay;

/** All that can happen to a running workout. */
const ways: Record<string, Way> = {
  next: { go: ({ p }) => p.next() },
  forward: { isOpen: isBare, go: stepForward },
  'swipe up': { isOpen: (deck) => deck.drag.forward, go: ({ p }) => p.player.forward('swipe') },
  back: { isOpen: (deck) => !!controls(deck)?.canGoBack, go: ({ p }) => p.player.back() },
  'swipe down': { isOpen: (deck) => deck.drag.back, go: ({ p }) => p.player.back('swipe') },
  wait: { go: ({ p, random }) => p.time.pass(SECOND * random.pick([1, 3, 7, 20, 45, 61])) },
  sleep: {
    go({ p, random }) {
      p.setAppState('background');
      p.time.sleep(SECOND * random.pick([5, 70, 200]));
      p.setAppState('active');
    },
  },
  'set the clock back': {
    go({ p }) {
      p.time.setClock(-3600 * SECOND);
      p.time.pass(SECOND);
    },
  },
  'settle late': {
    isOpen: isBare,
    go({ p, random }) {
      p.isDeckHeld = true;
      p.player.forward();
      p.time.pass(random.pick([300, 750, 1500]));
      p.isDeckHeld = false;
      p.settle();
    },
  },

  pause: {
    isOpen: (deck) =>
      !!controls(deck)?.isPlaying ||
      (deck.current?.kind === 'rest' && deck.current.footer.kind === 'pause') ||
      (deck.panel?.kind === 'exercise' && deck.panel.button === 'pause'),
    go: ({ p }) => p.player.pause(),
  },
  play: { isOpen: (deck) => !controls(deck)?.isPlaying, go: ({ p }) => p.player.play() },
  'open a card': {
    isOpen: (deck, p) => !p.props.minimise && isBare(deck) && deck.current?.kind === 'exercise',
    go: ({ p, random }) =>
      p.player.open(random.pick(['method', 'rpe', 'weightTracker', 'swap'] as const)),
  },
  'close a card': { isOpen: (deck) => !!deck.cover, go: ({ p }) => p.player.closeCover() },
  'finish the group': {
    isOpen: (deck) => controls(deck)?.back === 'finish',
    go: ({ p }) => p.player.finishGroup(),
  },
  'skip the group': {
    isOpen: (deck) => deck.cover?.kind === 'pause' && deck.cover.canSkip,
    go: ({ p }) => p.player.skipGroup(),
  },
  'restart the circuit': {
    isOpen: (deck) => deck.cover?.kind === 'pause' && deck.cover.canRestart,
    go: ({ p }) => p.player.restartCircuit(),
  },
  'skip a countdown': {
    isOpen: ({ current }) => current?.kind === 'countdown' && !!current.skipLabel,
    go: ({ p }) => p.player.skipCountdown(),
  },
  'leave a countdown': {
    isOpen: ({ current }) => current?.kind === 'countdown' && current.canGoBack,
    go: ({ p }) => p.player.leaveCountdown(),
  },
  'skip an optional group': {
    isOpen: ({ current }) => current?.kind === 'preview' && current.isOptional,
    go: ({ p }) => p.player.skipOptionalGroup(),
  },
  'choose the finisher': {
    isOpen: ({ current }) => current?.kind === 'finisherChoice' && current.finisher,
    go: ({ p }) => p.player.chooseFinisher(),
  },
  'choose the stretches': {
    isOpen: ({ current }) => current?.kind === 'finisherChoice' && current.stretchRoutine,
    go: ({ p }) => p.player.chooseStretchRoutine(),
  },

  'think of quitting': {
    isOpen: ({ overlay }, p) => !overlay && p.store.getState().workoutInProgress.workoutStarted,
    go: thinkOfQuitting,
  },
  minimise: { go: ({ p }) => p.ports.host.onMinimise() },
  restore: { isOpen: (_, p) => !!p.props.minimise, go: ({ p }) => p.ports.host.onRestore() },
  'press the panel': {
    isOpen: ({ panel }) => panel?.kind === 'rest',
    go: ({ p }) => p.player.showRest(),
  },
  'open an exercise': { go: ({ p, random }) => p.openExercise(random.pick(p.allExercises)) },

  'switch a setting': {
    isOpen: isPaused,
    go({ p, random }) {
      const settings = ['disableAudio', 'disableRestTimer', 'disableUpNext'] as const;
      p.store.dispatch(toggleSetting(random.pick(settings)));
    },
  },
  'change the sets': { go: changeSets },
  restart: { go: restart },
};

/** What the strip announces is what comes. */
function stepForward({ p, faults }: Walk) {
  const { shown, deck } = p;
  p.player.forward();
  const isTaken = p.shown !== shown && deck.upNext && !p.isOver;
  const isEmom = deck.upNext?.kind === 'rest' && deck.upNext.footer.kind === 'pause';
  if (isTaken && !isEmom && nameOf(deck.upNext) !== p.shown) {
    faults.push(`after ${shown} comes ${p.shown}, not ${nameOf(deck.upNext)}`);
  }
}

/** She stays, and finds everything as it was. */
function thinkOfQuitting({ p, random, faults }: Walk) {
  const place = () => `${p.shown} at ${p.secondsShown}, ${controls(p.deck)?.isPlaying}`;
  const before = place();
  p.ports.host.quit();
  p.time.pass(SECOND * random.pick([1, 30, 200]));
  p.player.closeQuitCard();
  if (place() !== before) faults.push(`the workout has gone on from ${before} to ${place()}`);
}

/** She logs a set more or less of the exercise on show. */
function changeSets({ p, random }: Walk) {
  const { current } = p.deck;
  if (current?.kind !== 'exercise' || !current.canLog) return;
  p.player.open('weightTracker');
  if (random.chance(0.5)) p.store.dispatch(addSet(p.logOfShown()));
  else p.store.dispatch(removeSet({ ...p.logOfShown(), index: 0 }));
  p.player.setsChanged();
  p.player.closeCover();
}

/** Where she is, as far as a new start of the app has to know. */
function whereabouts(p: PlayerRun) {
  p.setAppState('background');
  p.setAppState('active');
  const { snapshot } = p;
  const id = snapshot?.currentWorkoutExerciseId ?? 0;
  const slot = p.allExercises.find((one) => one.id === id);
  return {
    exercise: slot?.exercise.name,
    set: snapshot?.activeSetIndexMap[slot?.exercise_group ?? '']?.[id] ?? 0,
    side: snapshot?.eachSideExerciseMap[id] ?? false,
    round: snapshot?.currentActiveRound,
    rest:
      (snapshot?.totalRestWithWeightTracker ?? 0) - (snapshot?.currentRestWithWeightTracker ?? 0),
  };
}

async function restart({ p, faults }: Walk) {
  if (!p.store.getState().workoutInProgress.workoutStarted || p.isOver) return;
  const before = whereabouts(p);
  p.restart();
  await answers();
  if (p.isOver) faults.push('a restart ends the workout');
  if (p.isOver) return;
  const { rest, ...after } = whereabouts(p);
  // The clocks of an EMOM and of the rest in it don't change their seconds together.
  const restAfter = Math.abs(rest - before.rest) <= 1 ? before.rest : rest;
  const [from, to] = [before, { ...after, rest: restAfter }].map((place) => JSON.stringify(place));
  if (from !== to) faults.push(`a restart leads from ${from} to ${to}`);
}

const answers = () => new Promise(process.nextTick);

/** Takes a random walk through a random workout. Gives what went wrong, with the way that led there. */
export async function takeWalk(seed: number) {
  const random = new Random(seed);
  const isGuide = random.chance(0.5);
  const workout = { ...aRandomWorkout(random), is_guide_workout: isGuide };
  const p = runPlayer(workout, { isGuide });
  if (random.chance(0.7)) p.stretchRoutine = stretches;
  const faults: string[] = [];
  const way: string[] = [];
  try {
    for (let step = 0; step < STEPS && !p.isOver && faults.length === 0; step++) {
      const open = Object.entries(ways).filter(([, { isOpen }]) => isOpen?.(p.deck, p) ?? true);
      const [name, { go }] = random.chance(0.4) ? ['next', ways.next as Way] : random.pick(open);
      way.push(`${name} (${p.shown})`);
      await go({ p, random, faults });
      await Promise.resolve();
      checkDeck(p.deck, faults);
      comeBack(p);
    }
    if (faults.length === 0) finish(p, faults);
  } catch (error) {
    faults.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
  }
  return faults.length > 0 ? [...way, ...faults] : [];
}

const stretches = aWorkout(plain('stretch 1'), plain('stretch 2'));
for (const slot of stretches.exercises) slot.id += 50;

function checkDeck({ current, cover }: DeckModel, faults: string[]) {
  if (!current === !cover) faults.push(`both or none: ${nameOf(current)} and ${nameOf(cover)}`);
}

/** Who closes the player before the workout starts it again. */
function comeBack(p: PlayerRun) {
  if (p.left[0] !== 'hidden') return;
  p.left.pop();
  p.start();
}

/** From everywhere the way forward leads to one completion, and the player leaves nothing behind. */
function finish(p: PlayerRun, faults: string[]) {
  for (let step = 0; step < 2000 && !p.isOver; step++) {
    p.next();
    if (step % 3 === 0) p.time.pass(5 * SECOND);
  }
  const shown = p.shown;
  p.next();
  p.time.pass(60 * SECOND);
  const ends = p.finished.length + p.left.length;
  if (ends !== 1) faults.push(`${ends} completions, at ${shown}`);
  p.player.close();
  if (p.time.waiting > 0) faults.push(`${p.time.waiting} timers are left`);
}
