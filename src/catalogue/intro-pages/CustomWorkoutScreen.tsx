/*
 * Shows one page of a series that is read before a workout, with a button that leads on. Each page
 * is its own screen on the navigation stack: the button pushes this screen again with the next
 * place, and after the last page it opens the workout and starts it. What a page shows is worked
 * out by `introPage`, while a hook beside the screen reports certain kinds of page to analytics.
 */
import { useEffect, useEffectEvent } from 'react';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { WORKOUT_SCREEN_TYPE } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { GenericWebViewScreen } from '@/content/pages/GenericWebViewScreen';
import { PageButton } from '@/content/pages/PageButton';
import { getTrainerFullName } from '@/helpers/trainers';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import type { WorkoutIntroScreen } from '../api/fetchWorkoutScreens';
import { introPage } from './introPage';

export type CustomWorkoutParams = {
  /** All pages. */
  screens: WorkoutIntroScreen[];
  /** The place of the page that is shown. */
  activeScreen: number;
  /**
   * Carried from page to page and used after the last one, where the workout is opened by this id
   * alone.
   */
  workoutId: number;
  /** For pages without a picture. */
  workoutImage?: string | null;
  /** Of her program. */
  weekNumber?: number | null;
  /** When she began to read; it names the start that follows the last page. */
  startDate: string;
};

/** What she reads before a workout, page by page. The last one starts it. */
export function CustomWorkoutScreen({
  navigation,
  route: { params },
}: ScreenProps<'CustomWorkoutScreen'>) {
  const { screens, activeScreen, workoutId, workoutImage, startDate } = params;
  // Stands before the early return, because hooks have to run in the same order on each render.
  useTrackedPage(params);
  const page = introPage(screens, activeScreen, workoutImage);
  // A place outside the list, or an empty list, draws nothing.
  if (!page) return null;

  // With three pages, places 0 and 1 push the next one and place 2 opens the workout. The params
  // are spread into each push, so `startDate` reaches the end unchanged.
  const goOn = () =>
    activeScreen < screens.length - 1
      ? navigation.push(NavigationScreens.CUSTOM_WORKOUT_SCREEN, {
          ...params,
          activeScreen: activeScreen + 1,
        })
      : navigation.navigate(NavigationScreens.WORKOUT_OVERVIEW, {
          workout: { id: workoutId },
          autostart: true,
          startDate,
        });
  return (
    <GenericWebViewScreen
      navigation={navigation}
      header={{ ...page.header, alternativeImage: AlternativeImageType.REST_DAY }}
      body={page.body}
    >
      <PageButton testID="mainScreenButton" label={page.label} onPress={goOn} />
    </GenericWebViewScreen>
  );
}

function useTrackedPage({ screens, activeScreen, weekNumber }: CustomWorkoutParams) {
  const userGuide = useUserGuide();
  // May be undefined when the place has no page; then neither event is sent.
  const type = screens[activeScreen]?.type;
  // An effort page sends its own event and stops at the second check; a how-to page sends the
  // longer one; other kinds send nothing.
  const track = useEffectEvent(() => {
    if (type === WORKOUT_SCREEN_TYPE.Rpe) Analytics.track(analyticsEvent.RPE_SCREEN_VIEWED);
    if (type !== WORKOUT_SCREEN_TYPE.HowTo) return;
    Analytics.track(analyticsEvent.TRAINING_NOTES_OPENED, {
      guideName: userGuide?.guide.name,
      trainerName: getTrainerFullName(userGuide?.guide.trainer),
      difficulty: userGuide?.difficulty,
      weekNumber,
      location: 'Guide Onboarding journey',
    });
  });
  // The empty list makes this run on mount alone, so a page is not reported again when the user
  // guide changes later. Since going on mounts a new screen, the next page gets its own report.
  useEffect(() => track(), []);
}
