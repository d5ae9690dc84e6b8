/*
 * Runs the whole full-screen video against a mocked player, alert and Cast platform, and checks
 * how playback passes between phone and device. Rendering fills `mockVideo` with the player's
 * latest props and `mockConnect` with the setter of the connected device, so `open` must come
 * before either is used. A test then plays the device's part: `connect` gives or takes the client,
 * and `hear` fires the listener that the code under test has registered.
 */
import { act } from 'react';
import { alert } from '@/platform/alert';
import type { VideoPlayerProps } from '@/platform/VideoPlayerProps';
import { showScreen } from '@/testing/showScreen';
import type { Workout } from '@/workout/types';
import { FullScreenVideo } from './FullScreenVideo';

/**
 * Jest lifts the `jest.mock` calls above the imports and expects outer variables in their
 * factories to have names that begin with `mock`, so the prefix must stay.
 */
let mockVideo: VideoPlayerProps;
const mockSeek = jest.fn();
jest.mock('@/platform/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    mockVideo = props;
    // Written while rendering, so the caller's ref can seek as soon as the screen is up. Without a
    // ref the handle goes to an object that nobody keeps.
    Object.assign(props.ref ?? {}, { current: { seek: mockSeek } });
    return null;
  },
}));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

type Listeners = Record<string, (...event: unknown[]) => void>;
const mockHeard: Listeners = {};
const mockHear = (name: string) => (listener: Listeners[string]) => {
  mockHeard[name] = listener;
  // Removing deletes the entry, so an event that comes after a cleanup finds no listener.
  return { remove: () => delete mockHeard[name] };
};
const mockDevice = {
  loadMedia: jest.fn(async () => {}),
  play: jest.fn(async () => {}),
  pause: jest.fn(async () => {}),
  onMediaPlaybackStarted: mockHear('started'),
  onMediaProgressUpdated: mockHear('progress'),
  onMediaPlaybackEnded: mockHear('ended'),
};
const mockSessions = { onSessionStartFailed: mockHear('failed'), endCurrentSession: jest.fn() };
let mockConnect: (device: typeof mockDevice | null) => void;
jest.mock('@/platform/googleCast', () => ({
  CastButton: () => 'Cast',
  CastContext: { getSessionManager: () => mockSessions, showExpandedControls: jest.fn() },
  useRemoteMediaClient: () => {
    // React state, so that `mockConnect` renders the screen again with the new client; null ends
    // the connection.
    const [device, setDevice] = jest.requireActual('react').useState(null);
    mockConnect = setDevice;
    return device;
  },
}));

const onDemandWorkout = {
  id: 2501,
  name: 'Cardio Party',
  description: '<p>Dance <b>&amp;</b> sweat</p><p>Daily</p>',
} as Workout;

const open = (params = {}) =>
  showScreen(FullScreenVideo, { uri: 'https://e.com/a.mp4', onDemandWorkout, ...params });
/**
 * An event without a listener is dropped silently, so a wrong name here shows only in the
 * expectations that follow.
 */
const hear = (name: string, ...event: unknown[]) => act(async () => mockHeard[name]?.(...event));
const connect = (device: typeof mockDevice | null) => act(async () => mockConnect(device));
// Clears the recorded calls but keeps implementations: what one test gives `loadMedia` stays for
// the tests after it.
beforeEach(jest.clearAllMocks);

test('a workout goes on where she is on the device, and ends there as on the phone', async () => {
  const { navigation } = await open();
  mockVideo.onProgress?.(40);
  await connect(mockDevice);
  expect(mockDevice.loadMedia).toHaveBeenCalledWith({
    mediaInfo: {
      contentUrl: 'https://e.com/a.mp4',
      contentType: 'video/mp4',
      metadata: {
        type: 'generic',
        images: [{ url: '' }],
        title: 'Cardio Party',
        subtitle: 'Dance & sweat Daily',
      },
    },
    startTime: 40,
  });
  // That was the video before.
  await hear('ended');
  expect(navigation.navigate).not.toHaveBeenCalled();

  // Only now does the hook count as casting, so the same `ended` event that did nothing before
  // completes the workout.
  await hear('started');
  expect(mockVideo.paused).toBe(true);
  await hear('ended');
  expect(navigation.navigate.mock.calls.map(([route]) => route)).toEqual(['WorkoutComplete']);
  // Completion sets the stage to over, which forbids casting, and the cleanup of that effect ends
  // the session.
  expect(mockSessions.endCurrentSession).toHaveBeenCalledTimes(1);
});

test('what she sees on the device counts, and the phone goes on from there', async () => {
  const { page } = await open();
  mockVideo.onLoad?.({ duration: 100 });
  await connect(mockDevice);
  // 95 comes before `started` and is dropped, 70 counts, and null is ignored, so the phone seeks
  // once, to 70.
  await hear('progress', 95);
  await hear('started');
  await hear('progress', 70);
  await hear('progress', null);
  await connect(null);
  expect(mockSeek.mock.calls).toEqual([[70]]);
  expect(mockVideo.paused).toBe(false);

  await connect(mockDevice);
  await hear('started');
  expect(mockDevice.pause).not.toHaveBeenCalled();
  // 70 of 100 seconds is more than half, so closing asks first, and the device pauses while the
  // question stands.
  act(() => page.querySelector<HTMLElement>('[aria-label=Close]')?.click());
  expect(jest.mocked(alert).mock.lastCall?.[0]).toBe('Mark Workout Complete?');
  expect(mockDevice.pause).toHaveBeenCalledTimes(1);
  expect(mockVideo.paused).toBe(true);
});

test('a device that refuses the video is named while she is there', async () => {
  let refuse = (_error: Error) => {};
  mockDevice.loadMedia.mockImplementation(() => new Promise((_, reject) => (refuse = reject)));
  const { leave } = await open();
  await connect(mockDevice);
  await act(async () => refuse(new Error('INVALID')));
  expect(alert).toHaveBeenCalledWith('Error', 'Sorry failed to cast to your device: INVALID');
  // The new connection loads again, so `refuse` now belongs to the second load. Leaving marks that
  // load as gone, and its refusal raises no further alert.
  await connect(null);
  await connect(mockDevice);
  leave();
  await act(async () => refuse(new Error('CANCELED')));
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a device that cannot be reached is named, and the phone plays on until she leaves', async () => {
  const { leave } = await open();
  await hear('failed', {}, 'TIMEOUT');
  expect(alert).toHaveBeenCalledWith('Error', 'Sorry failed to cast to your device: TIMEOUT');
  expect(mockVideo.paused).toBe(false);
  leave();
  expect(mockSessions.endCurrentSession).toHaveBeenCalledTimes(1);
});

test('a video that is no workout is not cast', async () => {
  const { page } = await open({ onDemandWorkout: undefined });
  await connect(mockDevice);
  expect(page.textContent).not.toContain('Cast');
  expect(mockDevice.loadMedia).not.toHaveBeenCalled();
});
