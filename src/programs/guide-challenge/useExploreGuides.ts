import { WorkoutTypes } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { navigateToCustomiseGuideChallenge } from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { filterOnboardingGuideChallenges } from '@/workout/rules/challengeContent';
import type { GuideChallenge } from '../types';
import { useGuideChallenges } from '../useGuideChallenges';

/** The challenges to choose from, beginning with the one of the id, and where a choice leads. */
export function useExploreGuides(navigation: Navigation, id?: number) {
  const { challenges, isLoading: fetching, reload } = useGuideChallenges();
  const offered = filterOnboardingGuideChallenges(challenges, id);
  const place = offered.findIndex((challenge) => challenge.id === id);

  const handNavigationOnExploreGuide = (challenge: GuideChallenge) => {
    if (challenge.workout_colour !== WorkoutTypes.GUIDE_CHALLENGE) return;
    const params = { id: challenge.id, fromSignup: false, explore: true };
    if (challenge.can_customise) navigateToCustomiseGuideChallenge(navigation, params);
    else navigation.push(NavigationScreens.GUIDE_CHALLENGE_WORKOUTS_OVERVIEW, params);
  };

  return {
    offered,
    selectedGuideIndex: Math.max(0, place),
    fetching,
    reload,
    handNavigationOnExploreGuide,
  };
}
