import { useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { setQuarterlyChallengeNameForBraze } from '@/services/messaging/attributes';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { joinChallenge, quitChallenge } from '../api/challenges';
import type { Challenge } from '../types';

/** Of an event, in analytics. */
export const QUARTERLY_NAME = 'Quarterly Challenge Name';

/** Joins an event or leaves it, and leads home from its page. She stays where the server refuses. */
export function useEventMembership(navigation: Navigation, challenge?: Challenge) {
  const { email } = useProfileData();
  const [isBusy, setBusy] = useState(false);

  const change = async (isJoining: boolean) => {
    if (!challenge || !email || isBusy) return;
    const { id, name } = challenge;
    setBusy(true);
    const record = await (isJoining ? joinChallenge : quitChallenge)(email, id, name);
    setBusy(false);
    if (!record) {
      return alert(Errors.ERROR, isJoining ? Errors.JOIN_CHALLENGE_ERROR : Errors.GENERIC);
    }

    const event = isJoining ? 'Quarterly Challenge Joined' : 'Quarterly Challenge Quit';
    Analytics.track(event, { [QUARTERLY_NAME]: name }, true, false);
    setQuarterlyChallengeNameForBraze(isJoining ? name : undefined);
    if (navigation.isFocused()) navigation.navigate(NavigationScreens.DASHBOARD);
  };

  return { isBusy, join: () => change(true), quit: () => change(false) };
}
