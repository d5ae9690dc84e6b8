import { act, type ComponentProps } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { VideoPlayer } from './VideoPlayer';
import type { VideoPlayerHandle } from './VideoPlayerProps';

const { create } = require('react-test-renderer');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const mockListeners: Record<string, (event?: object) => void> = {};
const mockPlayer = {
  play: jest.fn(),
  pause: jest.fn(),
  currentTime: 0,
  addListener: (name: string, listener: () => void) => {
    mockListeners[name] = listener;
    return { remove() {} };
  },
};
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

type Props = ComponentProps<typeof VideoPlayer>;

function show(props: Partial<Props>) {
  let page = { update(_element: object) {}, root: { findAllByType: (_type: string) => [] } };
  const draw = (changed: Partial<Props>) => <VideoPlayer uri="https://e.com/a.mp4" {...changed} />;
  act(() => {
    page = create(draw(props));
  });
  return {
    change: (changed: Partial<Props>) => act(() => page.update(draw({ ...props, ...changed }))),
    view: () =>
      page.root.findAllByType('VideoView')[0] as unknown as { props: Record<string, () => void> },
    pictures: () => page.root.findAllByType('Image').length,
  };
}

test('the host hears of moments, the end and errors, and seeks and pauses', () => {
  const told: unknown[] = [];
  const ref = { current: null as VideoPlayerHandle | null };
  const { change } = show({
    ref,
    onProgress: (seconds) => told.push(seconds),
    onEnd: () => told.push('end'),
    onError: (message) => told.push(message),
  });
  expect(mockPlayer).toMatchObject({ timeUpdateEventInterval: 0.25, audioMixingMode: 'auto' });

  mockListeners.timeUpdate?.({ currentTime: 1.5 });
  mockListeners.playToEnd?.();
  mockListeners.statusChange?.({ status: 'error', error: { message: 'gone' } });
  expect(told).toEqual([1.5, 'end', 'gone']);

  ref.current?.seek(12);
  expect(mockPlayer.currentTime).toBe(12);
  expect(mockPlayer.pause).not.toHaveBeenCalled();
  change({ paused: true });
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});

test('a picture stands in for the first frame, of the next video too', () => {
  const onFirstFrame = jest.fn();
  const { view, pictures, change } = show({ poster: 'https://e.com/a.jpg', onFirstFrame });
  const showFrame = () => act(() => view().props.onFirstFrameRender?.());
  expect(pictures()).toBe(1);
  showFrame();
  showFrame();
  expect(pictures()).toBe(0);
  expect(onFirstFrame).toHaveBeenCalledTimes(1);
  change({ uri: 'https://e.com/b.mp4' });
  expect(pictures()).toBe(1);
});

test.each([
  ['by itself', {}, 1],
  ['not while it is paused', { paused: true }, 0],
  ['not where she has buttons for it', { controls: true }, 0],
])('after a visit to another app it goes on %s', (_when, props, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  show(props);
  const tell = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  mockPlayer.play.mockClear();
  tell('background');
  expect(mockPlayer.play).not.toHaveBeenCalled();
  tell('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});
