import { useEffect } from 'react';
import { useOnDidFocus } from '@/components/small/useOnDidFocus';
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
  const { startDeeplinkHandler } = useDeepLinks(navigation);

  useEffect(() => {
    dispatch(getGuides());
    // It fails without a connection; the program then comes with the next start.
    dispatch(getUserGuide(null, true)).catch(() => {});
    dispatch(getUserGuideChallenge());
    dispatch(syncOfflineNotesAndSets());
    dispatch(getGuideTutorialVideosWatched());
    dispatch(getWorkoutGroupDescriptions());
    startDeeplinkHandler();
  }, [dispatch, startDeeplinkHandler]);

  useOnDidFocus(navigation, 'dark-content', () => {
    Analytics.track('Dashboard Active');
    dispatch(setActiveTab(NavigationScreens.DASHBOARD));
  });
}

/** Celebrates the end of her program, once. */
export function useProgramEnd(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const nextGuideData = useNextGuideData();

  useEffect(() => {
    if (!nextGuideData.is_last_workout) return;
    dispatch(updateOnLastGuideCompleted({ is_last_workout: false }));
    navigation.navigate('PostGuideComplete', { nextGuideData });
  }, [dispatch, navigation, nextGuideData]);
}
