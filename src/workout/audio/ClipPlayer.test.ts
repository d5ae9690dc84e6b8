import { clips } from '@/assets/sounds/clips';
import { playSound } from '@/platform/soundClips';
import { ClipPlayer } from './ClipPlayer';

jest.mock('@/platform/soundClips', () => ({ playSound: jest.fn() }));

const stop = jest.fn();
const aPlayer = () => new ClipPlayer(async () => clips);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(playSound).mockReset();
  jest.mocked(playSound).mockReturnValue({ length: Promise.resolve(500), stop });
  stop.mockReset();
});
afterEach(() => jest.useRealTimers());

test('a clip is stopped while it plays, but not its last sound', async () => {
  const player = aPlayer();
  expect(await player.play('audiorest')).toBe(500);
  jest.advanceTimersByTime(500);
  await player.play('audio45seconds');
  expect(stop).not.toHaveBeenCalled();
  jest.advanceTimersByTime(200);
  player.stop();
  player.stop();
  expect(stop).toHaveBeenCalledTimes(1);
});

test('what is stopped in the moment of its start stays silent, as does a clip that nobody recorded', async () => {
  const player = aPlayer();
  const length = player.play('audiorest');
  player.stop();
  expect(await length).toBe(0);
  expect(await player.play('audiosingasong')).toBe(0);
  expect(playSound).not.toHaveBeenCalled();
});

test('without a connection for the list of clips nothing is heard', async () => {
  const player = new ClipPlayer(() => Promise.reject(new Error('offline')));
  expect(await player.play('audiorest')).toBe(0);
});
