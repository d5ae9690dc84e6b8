import { type AudioStatus, createAudioPlayer } from 'expo-audio';
import { PlayerDefaultOptions } from '@/constants/playerConstants';
import { playSound, type Sound } from './soundClips';

jest.mock('expo-audio', () => ({
  createAudioPlayer: jest.fn(),
  setAudioModeAsync: async () => {},
}));

const sound = 1 as unknown as Sound;

/** A player that reports what the test says. */
function aPlayer() {
  let report = (_status: Partial<AudioStatus>) => {};
  const player = {
    addListener: (_event: string, listener: typeof report) => {
      report = listener;
    },
    play: jest.fn(),
    pause: jest.fn(),
    remove: jest.fn(),
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  return { player, report: (status: Partial<AudioStatus>) => report(status) };
}

const settled = () => new Promise(setImmediate);

test('a sound tells its length and goes when it has ended', async () => {
  const { player, report } = aPlayer();
  const { length } = playSound(sound, PlayerDefaultOptions);
  report({ isLoaded: false, duration: 0 });
  report({ isLoaded: true, duration: 0 });
  report({ isLoaded: true, duration: 0.5 });
  expect(await length).toBe(500);
  expect(player.play).toHaveBeenCalledTimes(1);
  expect(player.remove).not.toHaveBeenCalled();
  report({ isLoaded: true, duration: 0.5, didJustFinish: true });
  expect(player.remove).toHaveBeenCalled();
});

test('a broken sound has no length', async () => {
  const { report } = aPlayer();
  const { length } = playSound(sound, PlayerDefaultOptions);
  report({ isLoaded: false, error: 'unreadable' });
  expect(await length).toBe(0);
});

test('a sound that is stopped before it starts stays silent', async () => {
  const { player } = aPlayer();
  const { length, stop } = playSound(sound, PlayerDefaultOptions);
  stop();
  await settled();
  expect(await length).toBe(0);
  expect(player.play).not.toHaveBeenCalled();
});
