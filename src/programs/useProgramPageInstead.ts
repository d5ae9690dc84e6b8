import { useEffect, useEffectEvent } from 'react';
import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { ChooseProgramParams } from './choose/ChooseProgram';

/** Puts the page of a program, which asks for all that it needs, in the place of a screen that cannot go on without. */
export function useProgramPageInstead(
  navigation: Navigation,
  isNeeded: boolean,
  params: ChooseProgramParams,
) {
  const open = useEffectEvent(() => navigation.replace(NavigationScreens.CHOOSE_PROGRAM, params));
  useEffect(() => {
    if (isNeeded) open();
  }, [isNeeded]);
}
