import { useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { Challenge } from '../types';
import { quitCompetition } from './quitCompetition';

/** Takes her out of a competition and home. Where the server refuses she stays. */
export function useQuitCompetition(
  navigation: Navigation,
  challenge: Challenge | undefined,
  onUnregistered: () => void,
) {
  const dispatch = useAppDispatch();
  const { email } = useProfileData();
  const [isQuitting, setQuitting] = useState(false);

  const quit = async () => {
    if (!challenge) return;
    setQuitting(true);
    const hasLeft = !!email && (await dispatch(quitCompetition(challenge, email, onUnregistered)));
    setQuitting(false);
    if (hasLeft) navigation.navigate(NavigationScreens.DASHBOARD);
    else alert(Errors.ERROR, Errors.GENERIC);
  };

  return { isQuitting, quit };
}
