/*
 * Drives the whole video screen with the platform's player replaced by a stub that draws nothing
 * and keeps its props. A test plays the part of the player by calling those props, presses real
 * buttons on the page, and reads the outcome from the mocks. `open` comes first in each screen
 * test, as it fills the mocked metadata and reports the video as loaded. The config check and the
 * time parser are tested as plain functions.
 */
import { act } from 'react';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import type { VideoPlayerProps } from '@/platform/VideoPlayerProps';
import { showScreen } from '@/testing/showScreen';
import type { Workout } from '@/workout/types';
import { FullScreenVideo } from './FullScreenVideo';
import { ErrorCodes, findConfigError } from './playerErrors';
import { secondsOf } from './secondsOf';
import { fetchAppleMusicToken, getVideoWorkoutMetadata } from './videoMetadata';

/**
 * The props of the latest render, so read it anew after each `act`. Jest lifts `jest.mock` above
 * the imports and lets a factory use outer variables only if their names begin with "mock".
 */
let mockVideo: VideoPlayerProps;
const mockSeek = jest.fn();
jest.mock('@/platform/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    mockVideo = props;
    // Fills the ref by hand, so that `player.current?.seek` in the view reaches `mockSeek`.
    Object.assign(props.ref ?? {}, { current: { seek: mockSeek } });
    return null;
  },
}));
jest.mock('@/platform/os', () => ({ isIos: true, isAndroid: false }));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('./videoMetadata');

const withMusic = 'https://e.com/with.mp4';
const withoutMusic = 'https://e.com/without.mp4';
const group = { name: 'Warm-Up', sections: [{ name: 'Squats', startTime: '1:05' }] };

async function open(withoutMusicUri?: string) {
  jest.mocked(fetchAppleMusicToken).mockResolvedValue(null);
  jest.mocked(getVideoWorkoutMetadata).mockResolvedValue({
    videoConfig: [group],
    playlists: {
      spotify: [
        { name: 'Loud', url: 'https://music.com/loud' },
        { name: 'Odd', url: 'javascript:alert(1)' },
      ],
    },
  });
  const onDemandWorkout = { id: 1 } as Workout;
  const shown = await showScreen(FullScreenVideo, {
    uri: withMusic,
    withoutMusicUri,
    onDemandWorkout,
  });
  // Needed before any seek: the view keeps places between 0 and the duration, which is 0 until the
  // load, so every jump would land on 0.
  act(() => mockVideo.onLoad?.({ duration: 100 }));
  // Finds a button by part of its text or by its exact label. If there is none nothing is pressed,
  // and the expectation that follows has to catch it.
  const press = (text: string) =>
    act(() =>
      [...shown.page.querySelectorAll<HTMLElement>('[role=button], [role=radio]')]
        .find((one) => one.textContent?.includes(text) || one.getAttribute('aria-label') === text)
        ?.click(),
    );
  return { ...shown, press };
}

test('her own music comes from its service, and the class goes on without', async () => {
  const { page, press } = await open(withoutMusic);
  // Its `javascript:` address does not pass as a web address, so the playlist gets no row.
  expect(page.textContent).not.toContain('Odd');
  act(() => mockVideo.onProgress?.(40));
  press('Loud');
  expect(openExternal).toHaveBeenCalledWith('https://music.com/loud');
  expect(mockVideo).toMatchObject({ uri: withoutMusic, mixWithOthers: true });
  // The other file has to report its load before the view goes on at second 40.
  act(() => mockVideo.onLoad?.({ duration: 100 }));
  expect(mockSeek).toHaveBeenLastCalledWith(40);

  // The stub sends no progress of its own, so the place is still 40, and 40 - 10 gives 30.
  press('Back 10 seconds');
  expect(mockSeek).toHaveBeenLastCalledWith(30);
  press('Squats');
  expect(mockSeek).toHaveBeenLastCalledWith(65);
});

test('a class that fails says why, and closes without a question', async () => {
  const { page, navigation } = await open();
  expect(page.textContent).not.toContain('Change Music Source');
  // Even with 90 of 100 seconds behind her, the failure closes the screen at once.
  act(() => mockVideo.onProgress?.(90));
  act(() => mockVideo.onError?.('gone'));
  expect(jest.mocked(alert).mock.calls).toEqual([['Error', 'video failed to play (ERR_5)']]);
  expect(navigation.pop).toHaveBeenCalledTimes(1);
});

test.each([
  [undefined, {}, false],
  [undefined, { videoWithoutMusicURL: withoutMusic }, true],
  [ErrorCodes.URL_MISSING, { videoURL: '' }, false],
  [ErrorCodes.URL_WITHOUT_MUSIC_MISSING, {}, true],
  [ErrorCodes.SECTION_MALFORMED, { groups: [{ name: 'A' }] as never }, false],
  [ErrorCodes.URL_NOT_VALID, { videoURL: 'class.mp4' }, false],
])('error %s for %j', (error, config, hasOwnMusic) => {
  // The row's config is spread last and replaces parts of a sound one; `{}` leaves the version
  // without music null.
  const whole = { videoURL: withMusic, videoWithoutMusicURL: null, groups: [group], ...config };
  expect(findConfigError(whole, hasOwnMusic, { changeMusicSource: '' })).toBe(error);
});

test.each([
  [90, 90],
  ['90', 90],
  ['1:30', 90],
])('%j is a moment of the video', (moment, seconds) => {
  expect(secondsOf(moment)).toBe(seconds);
});
