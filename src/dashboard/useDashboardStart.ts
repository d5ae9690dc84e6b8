import { useEffect } from 'react';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { NavigationScreens } from '@/constants/routes';
import { getUserGuideChallenge } from '@/programs/api/guideChallenges';
import { getGuides } from '@/programs/api/guides';
import { getGuideTutorialVideosWatched } from '@/programs/api/tutorialVideos';
import { getUserGuide } from '@/programs/api/userGuide';
import { useNextGuideData } from '@/programs/state/useNextGuideData';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import { Analytics } from '@/services/analytics/Analytics';
import { useDeepLinks } from '@/shell/links/useDeepLinks';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setActiveTab } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import { getWorkoutGroupDescriptions } from '@/workout/api/descriptions';
import { syncOfflineNotesAndSets } from '@/workout/sync';

/** The home screen is the first of each session: it loads what others count on, and follows links. */
export function useDashboardStart(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const isOnline = useIsOnline();
  const { startDeeplinkHandler } = useDeepLinks(navigation);

  useEffect(() => {
    dispatch(getGuides());
    dispatch(getUserGuideChallenge());
    dispatch(syncOfflineNotesAndSets());
    dispatch(getGuideTutorialVideosWatched());
    dispatch(getWorkoutGroupDescriptions());
    startDeeplinkHandler();
  }, [dispatch, startDeeplinkHandler]);

  // What stands for today waits for her program, so it is asked for again when the connection returns.
  useEffect(() => {
    if (isOnline) dispatch(getUserGuide(null, true)).catch(() => {});
  }, [dispatch, isOnline]);

  useOnDidFocus(navigation, 'dark-content', () => {
    Analytics.track('Dashboard Active');
    dispatch(setActiveTab(NavigationScreens.DASHBOARD));
  });
}

/** Celebrates the end of her program, once. */
export function useProgramEnd(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const nextGuideData = useNextGuideData();
  // Her last workout may have been sent late, while she does another one.
  const isOnTop = useScreenFocus();

  useEffect(() => {
    if (!isOnTop || !nextGuideData.is_last_workout) return;
    dispatch(updateOnLastGuideCompleted({ is_last_workout: false }));
    navigation.navigate('PostGuideComplete', { nextGuideData });
  }, [dispatch, navigation, isOnTop, nextGuideData]);
}
