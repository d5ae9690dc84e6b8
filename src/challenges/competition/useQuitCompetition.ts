import { useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import {
  setCompetitionChallengeGoalForBraze,
  setCompetitionChallengeNameForBraze,
} from '@/services/messaging/attributes';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { setTrackingInfo } from '@/store/offlineData/training';
import { quitChallenge } from '../api/challenges';
import { quitCompetitionChallenge } from '../api/registrations';
import { setFinalWorkoutId, storeCompetitionWorkouts } from '../state/competitionChallenge';
import { useCompetitionChallengeTrackingData } from '../state/hooks';
import type { Challenge } from '../types';

type OwnRegistration = { registration?: { id: number }; forget: () => void };

/** Leaves a competition: first its workouts, then the challenge itself. Where the server refuses she stays. */
export function useQuitCompetition(
  navigation: Navigation,
  challenge: Challenge | undefined,
  { registration, forget }: OwnRegistration,
) {
  const dispatch = useAppDispatch();
  const { email } = useProfileData();
  const trackingInfo = useCompetitionChallengeTrackingData();
  const [isQuitting, setQuitting] = useState(false);

  const leave = async () => {
    if (!challenge || !email) return false;
    if (registration) {
      const [error] = await quitCompetitionChallenge(registration.id);
      if (error) return false;
      // The next try goes on from here.
      forget();
      dispatch(storeCompetitionWorkouts([]));
    }
    return (await quitChallenge(email, challenge.id, challenge.name)) !== null;
  };

  const quit = async () => {
    setQuitting(true);
    const hasLeft = await leave();
    setQuitting(false);
    if (!hasLeft) return alert(Errors.ERROR, Errors.GENERIC);

    setCompetitionChallengeNameForBraze();
    setCompetitionChallengeGoalForBraze();
    Analytics.track('Competition Challenge Quit', trackingInfo ?? {}, true);
    dispatch(setTrackingInfo(null));
    dispatch(setFinalWorkoutId(null));
    navigation.navigate(NavigationScreens.DASHBOARD);
  };

  return { isQuitting, quit };
}
