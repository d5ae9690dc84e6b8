import { useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { toLower } from '@/helpers/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { checkToFilterGuidePhases } from '../rules/phases';
import { needsConsent } from '../rules/setUpSteps';
import { useGuides } from '../state/useGuides';
import { useUserGuide } from '../state/useUserGuide';
import type { NextGuideData } from '../types';
import { usePhasesAhead } from '../usePhasesAhead';

/** Leads on to the program that follows hers; home where there is none. */
export function useNextGuide(navigation: Navigation, next: Partial<NextGuideData>) {
  const { next_guide_id: id, next_guide: name, next_difficulty, next_frequency } = next;
  const guides = useGuides();
  const userGuide = useUserGuide();
  const getPhases = usePhasesAhead(id);
  const [isBusy, setBusy] = useState(false);

  const goOn = async () => {
    if (!id) return navigation.navigate(NavigationScreens.DASHBOARD);
    Analytics.track(analyticsEvent.GUIDE_UPGRADE_ACTIVATED, {
      'New Guide Difficulty': next_difficulty,
      'New Guide Name': name,
      'Completed Guide Name': userGuide?.guide.name,
      'Completed Guide Difficulty': userGuide?.difficulty,
    });
    const guide = guides.find((one) => one.id === id);
    // Its page asks for her consent first, and for her trimester.
    if (guide && needsConsent(guide))
      return navigation.push(NavigationScreens.CHOOSE_PROGRAM, { guide, changePlan: true });
    setBusy(true);
    const offered = await getPhases();
    setBusy(false);
    if (!navigation.isFocused()) return;
    if (offered.length === 0) return alert(Errors.ERROR, Errors.GUIDE_PHASE_GET_ERROR);
    const phases = checkToFilterGuidePhases(guide, offered, next_difficulty, next_frequency);

    if (!guide || phases.length === 0) return navigation.navigate(NavigationScreens.DASHBOARD);
    navigation.push(NavigationScreens.GUIDE_OVERVIEW, {
      explore: false,
      phases,
      guide,
      frequency: toLower(next_frequency),
      difficulty: next_difficulty,
    });
  };

  return { goOn, isBusy };
}
