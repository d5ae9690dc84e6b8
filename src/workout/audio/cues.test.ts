import { configureStore } from '@reduxjs/toolkit';
import { toggleSetting } from '@/store/offlineData/workoutInProgressSettings';
import { rootReducer } from '@/store/rootReducer';
import { CueQueue } from './CueQueue';
import { followCues } from './followCues';
import { playWorkoutAudio } from './playWorkoutAudio';

/** Notes the second in which a clip starts or is cut off. Clips last 0.4 seconds, a missing one none. */
function listen() {
  const heard: string[] = [];
  const start = Date.now();
  let playing = { clip: '', until: 0 };
  const note = (what: string) =>
    heard.push(`${Math.floor((Date.now() - start) / 100) / 10} ${what}`);
  const player = {
    play: async (clip: string) => {
      const length = clip === 'missing' ? 0 : 400;
      playing = { clip, until: Date.now() + length };
      if (length) note(clip);
      return length;
    },
    stop: () => {
      if (playing.until > Date.now()) note(`${playing.clip} stops`);
      playing.until = 0;
    },
  };
  const queue = new CueQueue(player, (time) => new Promise((done) => setTimeout(done, time)));
  const store = configureStore({ reducer: rootReducer });
  followCues(store, queue);
  const play = (...audio: string[]) => store.dispatch(playWorkoutAudio({ audio }));
  return { heard, store, queue, play };
}

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a newer cue cuts off the older one, whose timer leaves it alone', async () => {
  const { heard, play } = listen();
  play('old', 'c');
  await pass(500);
  play('a', 'b');
  await pass(2000);
  expect(heard).toEqual(['0 old', '0.4 c', '0.5 c stops', '0.5 a', '0.9 b']);
});

test('a newer cue takes over from the first of several clips', async () => {
  const { heard, play } = listen();
  play('a', 'b', 'c');
  await pass(100);
  play('d');
  await pass(2000);
  expect(heard).toEqual(['0 a', '0.1 a stops', '0.1 d']);
});

test('the stop silences at once, also what was asked for in the same moment', async () => {
  const { heard, play, queue } = listen();
  play('a', 'b');
  await pass(100);
  queue.stop();
  await pass(2000);
  expect(heard).toEqual(['0 a', '0.1 a stops']);

  play('c', 'd');
  queue.stop();
  await pass(2000);
  expect(heard.slice(2)).toEqual(['2.1 c', '2.1 c stops']);
});

test('the same cue plays again, an empty one changes nothing, and a clip without sound is passed over', async () => {
  const { heard, play } = listen();
  play('a', 'missing', 'b');
  await pass(100);
  play();
  await pass(900);
  play('a');
  await pass(1000);
  play('a');
  await pass(1000);
  expect(heard).toEqual(['0 a', '0.4 b', '1 a', '2 a']);
});

test.each([
  { off: [], played: ['0 audiobeep', '0.4 audiorest', '0.8 audio45seconds'] },
  { off: ['disableAudio'], played: ['0 audiobeep'] },
  { off: ['disableSFX'], played: ['0 audiorest', '0.4 audio45seconds'] },
  { off: ['disableAudio', 'disableSFX'], played: [] },
] as const)('with $off the member hears $played', async ({ off, played }) => {
  const { heard, play, store } = listen();
  for (const setting of off) store.dispatch(toggleSetting(setting));
  const cue = store.getState().workouts.audioWorkout;
  play('audiobeep', 'audiorest', 'audio45seconds');
  await pass(2000);
  expect(heard).toEqual(played);
  if (off.length === 2) expect(store.getState().workouts.audioWorkout).toBe(cue);
});

test('what still plays when all is off stops when something is switched on again', async () => {
  const { heard, play, store } = listen();
  play('audiorest', 'audio45seconds');
  store.dispatch(toggleSetting('disableAudio'));
  store.dispatch(toggleSetting('disableSFX'));
  await pass(100);
  store.dispatch(toggleSetting('disableSFX'));
  await pass(2000);
  expect(heard).toEqual(['0 audiorest', '0.1 audiorest stops']);
});
