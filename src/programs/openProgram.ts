import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { checkToFilterGuidePhases } from './rules/phases';
import type { GuidePhase } from './types';

type Choice = { difficulty?: string | null; workout_frequency?: string | null };
type Params = Record<string, unknown> & { guide?: { is_multiple_frequency?: boolean } };

/**
 * Opens a program's overview with the phases of the member's choice. `showOptionalPhase` is missing where she was not asked
 * about one.
 */
export function optionalPhaseNavigationFromChooseGuide(
  navigation: Navigation,
  phases: readonly GuidePhase[],
  { difficulty, workout_frequency: frequency }: Choice,
  showOptionalPhase: boolean | undefined,
  params: Params,
) {
  const chosen = checkToFilterGuidePhases(params.guide, phases, difficulty, frequency);
  navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
    ...params,
    phases: chosen.filter((phase) => showOptionalPhase !== false || !phase.is_optional),
    difficulty,
    frequency,
    showOptionalPhase,
  });
}
