/*
 * Fetches the challenge by its id or, without one, looks for the competition through her profile,
 * then judges it against the present time. What `isOpen` turns down is kept from the page, and an
 * effect sends her to the dashboard instead. A failed fetch is tracked under the event name that
 * the caller gives.
 */
import { useEffect } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { useNow } from '@/components/hooks/useNow';
import { NavigationScreens } from '@/constants/routes';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { findCompetition, getChallenge } from './api/challenges';
import { useCongratulate } from './completed/useCongratulate';
import { isOpen, standing } from './rules/standing';

type Named = {
  challengeId?: string;
  /** A part of a competition, which stands for the whole. */
  selectedChallenge?: number;
};

/** The challenge of a page, and where she is in it. One that has no page yet leads to the home screen. */
export function useChallengePage(
  navigation: Navigation,
  { challengeId = '', selectedChallenge = 0 }: Named,
  failureEvent: string,
) {
  const { email = '', id = 0 } = useProfileData();
  const congratulate = useCongratulate();
  const { data, failure, reload } = useFetched(
    required(async (whole: string, part: number) =>
      whole ? getChallenge(whole) : findCompetition(email, id, part, congratulate),
    ),
    challengeId,
    selectedChallenge,
  );
  const now = useNow();
  const challenge = data && isOpen(data, now) ? data : undefined;
  // False as long as `data` is undefined, so a page that is still loading doesn't send her away.
  const isHidden = data !== undefined && !challenge;

  // The effect hangs on the boolean, not on `now`: a clock that moves on doesn't navigate a second
  // time.
  useEffect(() => {
    if (isHidden) navigation.navigate(NavigationScreens.DASHBOARD);
  }, [isHidden, navigation]);
  useEffect(() => {
    if (failure) Analytics.track(failureEvent, { challengeId });
  }, [failure, failureEvent, challengeId]);

  return { challenge, state: challenge && standing(challenge, now), failure, reload };
}
