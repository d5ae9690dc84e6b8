import { act } from 'react';
import { showScreen } from '@/testing/showScreen';
import { getGuides } from '../api/guides';
import { guideTutorialVideoWatched } from '../api/tutorialVideos';
import { setGuideTutorialVideoWatched, storeGuides } from '../state/guides';
import type { Guide } from '../types';
import { GuideVideoTutorial } from './GuideVideoTutorial';

jest.mock('../api/guides');
jest.mock('../api/tutorialVideos');

const guide = { id: 11, video_tutorial: 'hello.mp4', trainer: {} } as Guide;

test('that she has watched a tutorial is reported until the server knows it, and of no other video', async () => {
  const report = jest.mocked(guideTutorialVideoWatched);
  report.mockReturnValueOnce(async () => {
    throw new Error('Not connected');
  });
  report.mockImplementationOnce((id) => async (dispatch) => {
    dispatch(setGuideTutorialVideoWatched(id));
  });
  await showScreen(GuideVideoTutorial, { guide, isNotTutorial: true });
  expect(report).not.toHaveBeenCalled();
  for (const _visit of [1, 2, 3]) await showScreen(GuideVideoTutorial, { guide });
  expect(report.mock.calls).toEqual([[11], [11]]);
});

test('a program known by its id alone comes from the list, and the end of its video leads back', async () => {
  jest.mocked(getGuides).mockReturnValueOnce(async (dispatch) => {
    dispatch(storeGuides([guide]));
    return [null, { data: [guide] }] as never;
  });
  const { page, navigation } = await showScreen(GuideVideoTutorial, { guide: { id: 11 } });
  const video = page.querySelector('video');
  expect(video?.getAttribute('src')).toBe('hello.mp4');
  act(() => {
    video?.dispatchEvent(new Event('ended'));
  });
  expect(navigation.pop).toHaveBeenCalledTimes(1);
});

test('a program without a video does not count as watched', async () => {
  jest.mocked(getGuides).mockReturnValueOnce(async (dispatch) => {
    dispatch(storeGuides([{ id: 12, video_tutorial: '' } as Guide]));
    return [null, { data: [] }] as never;
  });
  await showScreen(GuideVideoTutorial, { guide: { id: 12 } });
  expect(guideTutorialVideoWatched).not.toHaveBeenCalledWith(12);
});
