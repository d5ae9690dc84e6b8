import { NavigationScreens } from '@/constants/routes';
import { ButtonText, GuideText } from '@/constants/texts';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { UserProgramSwiper } from './UserProgramSwiper';
import { useExploreGuides } from './useExploreGuides';

/** With an id the pages begin at that challenge. */
export type ExploreGuideChallengesParams = { id?: number } | undefined;

/** The guide challenges, a page each. */
export function ExploreGuideChallenges({
  navigation,
  route,
}: ScreenProps<'ExploreGuideChallenges'>) {
  const { offered, selectedGuideIndex, fetching, reload, handNavigationOnExploreGuide } =
    useExploreGuides(navigation, route.params?.id);
  if (offered.length === 0) {
    return <UnloadedScreen navigation={navigation} failure={!fetching} reload={reload} />;
  }

  return (
    <UserProgramSwiper
      navigation={navigation}
      userPrograms={offered}
      initialIndex={selectedGuideIndex}
      selectUserProgramButtonText={ButtonText.PREVIEW_CHALLENGE}
      overviewBannerText={GuideText.CHOOSE_A_CHALLENGE}
      onPlanSelected={handNavigationOnExploreGuide}
      onDetailViewed={({ name }) =>
        Analytics.track('Challenge Detail Viewed', { 'Challenge Name': name })
      }
      onVideoPreviewPressed={(url) =>
        navigation.navigate(NavigationScreens.GUIDE_VIDEO_TUTORIAL, {
          isNotTutorial: true,
          controls: true,
          guide: { video_tutorial: url },
        })
      }
    />
  );
}
