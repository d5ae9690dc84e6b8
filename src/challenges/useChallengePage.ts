import { useEffect } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useFetched } from '@/shell/screen/useFetched';
import { getChallenge } from './api/challenges';
import { isOpen } from './rules/standing';

/** The challenge of a page. One that has no page yet leads to the home screen. */
export function useChallengePage(
  navigation: Navigation,
  challengeId: string,
  failureEvent: string,
) {
  const { data, failure, reload } = useFetched(fetchChallenge, challengeId);
  const challenge = data && isOpen(data, Date.now()) ? data : undefined;
  const isHidden = data !== undefined && !challenge;

  useEffect(() => {
    if (isHidden) navigation.navigate(NavigationScreens.DASHBOARD);
  }, [isHidden, navigation]);
  useEffect(() => {
    if (failure) Analytics.track(failureEvent, { challengeId });
  }, [failure, failureEvent, challengeId]);

  return { challenge, failure, reload };
}

async function fetchChallenge(challengeId: string) {
  const challenge = await getChallenge(challengeId);
  return challenge
    ? ([null, { data: challenge }] as const)
    : ([new Error('There is no such challenge'), null] as const);
}
