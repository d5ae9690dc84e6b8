import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import type { AppDispatch } from '@/store/store';
import { setGuideTutorialVideoWatched, storeGuideTutorialVideosWatched } from '../state/guides';

const TUTORIAL_VIDEOS = '/users/guide-tutorial-videos';

/** Loads which programs' tutorials the member has watched. */
export const getGuideTutorialVideosWatched = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<{ guide?: number | null; watched: boolean }>(TUTORIAL_VIDEOS);
  const [, response] = result;
  if (response?.data.length) {
    const watched = response.data.flatMap((video) =>
      video.guide && video.watched ? [[video.guide, true]] : [],
    );
    dispatch(storeGuideTutorialVideosWatched(Object.fromEntries(watched)));
  }
  return result;
};

/** Fails when the request does. */
export const guideTutorialVideoWatched = (guide: number) => async (dispatch: AppDispatch) => {
  const [error, response] = await api.fetch(TUTORIAL_VIDEOS, {
    method: 'post',
    payload: { guide, watched: true },
  });
  if (!response) throw error;
  dispatch(setGuideTutorialVideoWatched(guide));
};
