import { act } from 'react';
import { alert } from '@/platform/alert';
import type { VideoPlayerProps } from '@/platform/VideoPlayerProps';
import { showScreen } from '@/testing/showScreen';
import type { Workout } from '@/workout/types';
import { FullScreenVideo } from './FullScreenVideo';

let mockVideo: VideoPlayerProps;
jest.mock('@/platform/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    mockVideo = props;
    return null;
  },
}));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

type Listeners = Record<string, (...event: unknown[]) => void>;
const mockHeard: Listeners = {};
const mockHear = (name: string) => (listener: Listeners[string]) => {
  mockHeard[name] = listener;
  return { remove: () => delete mockHeard[name] };
};
const mockDevice = {
  loadMedia: jest.fn(async () => {}),
  onMediaPlaybackStarted: mockHear('started'),
  onMediaPlaybackEnded: mockHear('ended'),
};
const mockSessions = { onSessionStartFailed: mockHear('failed'), endCurrentSession: jest.fn() };
let mockConnect: (device: typeof mockDevice | null) => void;
jest.mock('@/platform/googleCast', () => ({
  CastButton: () => 'Cast',
  CastContext: { getSessionManager: () => mockSessions, showExpandedControls: jest.fn() },
  useRemoteMediaClient: () => {
    const [device, setDevice] = jest.requireActual('react').useState(null);
    mockConnect = setDevice;
    return device;
  },
}));

const onDemandWorkout = {
  id: 2501,
  name: 'Cardio Party',
  description: '<p>Dance &amp; sweat</p>',
} as Workout;

const open = (params = {}) =>
  showScreen(FullScreenVideo, { uri: 'https://e.com/a.mp4', onDemandWorkout, ...params });
const hear = (name: string, ...event: unknown[]) => act(async () => mockHeard[name]?.(...event));

test('a workout goes on where she is on the device, and ends there as on the phone', async () => {
  const { navigation } = await open();
  mockVideo.onProgress?.(40);
  await act(async () => mockConnect(mockDevice));
  expect(mockDevice.loadMedia).toHaveBeenCalledWith({
    mediaInfo: {
      contentUrl: 'https://e.com/a.mp4',
      contentType: 'video/mp4',
      metadata: {
        type: 'generic',
        images: [{ url: '' }],
        title: 'Cardio Party',
        subtitle: 'Dance & sweat',
      },
    },
    startTime: 40,
  });
  // That was the video before.
  await hear('ended');
  expect(navigation.navigate).not.toHaveBeenCalled();

  await hear('started');
  expect(mockVideo.paused).toBe(true);
  await hear('ended');
  expect(navigation.navigate.mock.calls.map(([route]) => route)).toEqual(['WorkoutComplete']);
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
  mockDevice.loadMedia.mockClear();
  const { page } = await open({ onDemandWorkout: undefined });
  await act(async () => mockConnect(mockDevice));
  expect(page.textContent).not.toContain('Cast');
  expect(mockDevice.loadMedia).not.toHaveBeenCalled();
});
