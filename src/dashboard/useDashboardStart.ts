import { useEffect, useEffectEvent } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { useMissing } from '@/components/hooks/useMissing';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { NavigationScreens } from '@/constants/routes';
import { getGuideTutorialVideosWatched } from '@/programs/api/tutorialVideos';
import { useNextGuideData } from '@/programs/state/useNextGuideData';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import { useLoadedGuides } from '@/programs/useLoadedGuides';
import { useLoadedTrainers } from '@/programs/useLoadedTrainers';
import { Analytics } from '@/services/analytics/Analytics';
import { getContentData } from '@/services/profile/getContentData';
import { useDeepLinks } from '@/shell/links/useDeepLinks';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setActiveTab } from '@/store/general';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWorkoutGroupDescriptions } from '@/workout/api/descriptions';
import { getNextGuideData } from '@/workout/api/nextGuide';
import { syncOfflineNotesAndSets } from '@/workout/sync';

/** The home screen is the first of each session: it loads what others count on, and follows links. */
export function useDashboardStart(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const { startDeeplinkHandler } = useDeepLinks(navigation);
  useFetched(() => dispatch(getGuideTutorialVideosWatched()));
  useFetched(() => dispatch(getWorkoutGroupDescriptions()));
  useLoadedGuides();
  useLoadedTrainers();
  // As the trainers, they may be missing after a slow start of the session.
  const hasTexts = useAppSelector(({ general }) => Object.keys(general.contentData).length > 0);
  useMissing(!hasTexts, () => dispatch(getContentData()));

  useEffect(() => {
    dispatch(syncOfflineNotesAndSets());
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
  // Her last workout may have been sent late, while she does another one.
  const isOnTop = useScreenFocus();

  // The app may have ended before she had seen it.
  const isUnseen = useAppSelector(({ offlineData }) => offlineData.hasFinishedProgram);
  const askAgain = useEffectEvent(async () => {
    if (isUnseen) dispatch(updateOnLastGuideCompleted(await getNextGuideData()));
  });
  useEffect(() => {
    askAgain();
  }, []);

  useEffect(() => {
    if (!isOnTop || !nextGuideData.is_last_workout) return;
    dispatch(updateOnLastGuideCompleted({ is_last_workout: false }));
    navigation.navigate('PostGuideComplete', { nextGuideData });
  }, [dispatch, navigation, isOnTop, nextGuideData]);
}
