import { storeProfileData } from '@/store/offlineData/profileData';
import type { Workout } from '@/workout/types';
import {
  aWorkout,
  benchmark,
  circuit,
  emom,
  group,
  hiit,
  named,
  optional,
  plain,
  repMax,
  superset,
  timed,
} from '../testing/aWorkout';
import { type PlayerRun, runPlayer } from '../testing/runPlayer';
import type { DeckModel } from './DeckModel';

const slots = (...names: string[]) => names.flatMap((name) => plain(name, { sets: 3 }).slots);

/** The deck when a card is reached for the first time. */
function deckAt(workout: Workout, card: string, prepare?: (p: PlayerRun) => void) {
  const p = runPlayer(workout);
  p.walkTo(card);
  prepare?.(p);
  return p.deck;
}

test.each<[string, DeckModel, object]>([
  [
    'the third set of an exercise',
    deckAt(
      aWorkout(named('UPPER_BODY', group({}, ...slots('Goblet Squat', 'Row')))),
      'Goblet Squat3',
    ),
    {
      header: { title: 'UPPER BODY', subtitle: 'Exercise 1/2', time: null },
      current: {
        testID: 'GOBLET_SQUAT_DERUD_3',
        summary: '3 SETS | 10 REPS',
        controls: { back: 'previous', canGoBack: true, isPlaying: true, playLabel: null },
      },
      previous: { progress: { active: 1 } },
      upNext: { kind: 'exercise', upNextSummary: 'SET ONE | 10 REPS' },
    },
  ],
  [
    'a stretch',
    deckAt(aWorkout(named('Stretch and Recover', timed('A', { time: 45 }))), 'A1'),
    { header: { title: 'STRETCH RECOVER', time: { timing: { until: 45 } } } },
  ],
  [
    'a timed set among others, before it runs',
    deckAt(aWorkout(plain('A', { time: 40 })), 'A1'),
    {
      header: { time: { timing: { until: null }, completeAt: 40 } },
      current: { canLog: false, controls: { isPlaying: false, playLabel: 'Start' } },
    },
  ],
  [
    'a rest as long as those of the workout, when it is over',
    deckAt(
      { ...aWorkout(plain('A', { sets: 2, rest: 45 })), rest_between_sets: 45 },
      'rest 45',
      (p) => p.time.pass(45_000),
    ),
    { header: { kind: 'rest' }, current: { testID: 'restCard45', footer: { label: 'Next Set' } } },
  ],
  [
    "the rest after the workout's last set",
    deckAt(aWorkout(group({ rest_between_exercises: 20 }, ...plain('A').slots)), 'rest 20'),
    { upNext: null, drag: { forward: false }, current: { footer: { label: 'Finish' } } },
  ],
  [
    'an EMOM',
    deckAt(aWorkout(emom(2)), 'A1'),
    {
      showsUpNext: false,
      drag: { forward: true, back: false },
      current: { canMinimise: false, controls: { back: null, forward: 'next' } },
    },
  ],
  [
    'a paused circuit',
    deckAt(aWorkout(circuit(2, 90)), 'A1', (p) => p.player.pause()),
    {
      header: { kind: 'paused', time: { timing: { until: 90 } } },
      current: null,
      upNext: null,
      backButton: true,
      cover: { canSkip: true, canRestart: true, canOpenOverview: false },
    },
  ],
  [
    'the rest of a HIIT exercise',
    deckAt(aWorkout(hiit('A', 20, 10)), 'A1', (p) => {
      p.player.play();
      p.time.pass(22_000);
    }),
    { current: { kind: 'rest', digits: 'phase', timing: { until: 30, total: 10 } } },
  ],
  [
    'a superset whose last exercise has two sets more',
    deckAt(aWorkout(superset('A', 'B')), 'B1', (p) => {
      p.addSet();
      p.addSet();
      p.walkTo('B2');
    }),
    { upNext: { exercise: { name: 'A' }, progress: { active: 1 } } },
  ],
  [
    'a test of reps, counted in',
    deckAt(aWorkout(plain('B'), benchmark('REPS', 'Air squat')), 'countdown Group 2'),
    {
      header: null,
      current: {
        instructions:
          'With this test, you are to perform an Air squat for maximum reps, within 1 minute.',
      },
    },
  ],
  [
    'a rep max with 60 kilograms',
    deckAt(aWorkout(repMax([5])), 'A1', (p) => {
      p.player.forward();
      p.player.enter({ weight: '60' });
    }),
    { current: { repsAs: 'heading', reps: '5', estimate: 69, unit: 'kg', canConfirm: true } },
  ],
  [
    'the second set on the way to a rep max',
    deckAt(aWorkout(repMax([12, 8, 5])), 'A2'),
    { current: { summary: '8 REPS' } },
  ],
  [
    'the result of a test, with the next one below',
    deckAt(aWorkout(benchmark('REPS'), benchmark('TIME', 'B')), 'A1', (p) => p.player.forward()),
    { current: { kind: 'benchmarkReps' }, upNext: { kind: 'countdown', isHidden: false } },
  ],
  [
    'an optional group, before the workout',
    runPlayer(aWorkout(optional(plain('A')))).deck,
    {
      backButton: false,
      upNext: { kind: 'countdown', isHidden: true },
      current: { startLabel: 'Start Group 1', metadata: '', canGoBack: true },
    },
  ],
])('%s', (_what, deck, expected) => {
  expect(deck).toMatchObject(expected);
});

test('what a card says follows the member', () => {
  const p = runPlayer(aWorkout(plain('A')));
  p.store.dispatch(
    storeProfileData({ first_name: 'Ana' } as Parameters<typeof storeProfileData>[0]),
  );
  expect(p.deck.current).toMatchObject({ firstName: 'Ana', instructions: null });
});

test('up next can be switched off, but for what she has to know', () => {
  const p = runPlayer(aWorkout(plain('A', { sets: 2, rest: 30 }), timed('B', { bothSides: true })));
  p.switchOff('disableUpNext');
  const shows = ['A1', 'A2', 'B1', 'B1 second side'].map((card) => {
    p.walkTo(card);
    return p.deck.showsUpNext;
  });
  expect(shows).toEqual([false, false, true, false]);
});
