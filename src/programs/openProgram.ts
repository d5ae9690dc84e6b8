import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { ChooseProgramParams } from './choose/ChooseProgram';
import { checkToFilterGuidePhases } from './rules/phases';
import type { GuidePhase } from './types';

type Choice = { difficulty?: string | null; workout_frequency?: string | null };

/**
 * Opens a program's overview with the phases of the member's choice, after all that its page asks. `showOptionalPhase` is
 * missing where she was not asked about one.
 */
export function optionalPhaseNavigationFromChooseGuide(
  navigation: Navigation,
  phases: readonly GuidePhase[],
  { difficulty, workout_frequency: frequency }: Choice,
  showOptionalPhase: boolean | undefined,
  params: ChooseProgramParams,
) {
  const chosen = checkToFilterGuidePhases(params.guide, phases, difficulty, frequency);
  navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
    ...params,
    phases: chosen.filter((phase) => showOptionalPhase !== false || !phase.is_optional),
    difficulty,
    frequency,
    showOptionalPhase,
    hasAgreed: true,
  });
}
