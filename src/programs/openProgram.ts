import { NavigationScreens } from '@/constants/routes';
import { type GuidePhase, guideHasNoDifficulty } from '@/helpers/programPhases';
import { sameFrequency } from '@/helpers/workoutFrequency';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type Choice = { difficulty?: string | null; workout_frequency: string };
type Params = Record<string, unknown> & { guide?: { is_multiple_frequency?: boolean } };

/** The phases that fit the choice; all of them where a program leaves nothing to choose. */
export const checkToFilterGuidePhases = <Phase extends GuidePhase>(
  guide: Params['guide'],
  phases: readonly Phase[],
  difficulty: string | null | undefined,
  frequency: string,
) =>
  guide?.is_multiple_frequency || guideHasNoDifficulty(phases)
    ? phases
    : phases.filter(
        (phase) =>
          phase.difficulty === difficulty && sameFrequency(phase.workout_frequency, frequency),
      );

/** Opens a program's overview with the phases of the member's choice. */
export function optionalPhaseNavigationFromChooseGuide(
  navigation: Navigation,
  phases: readonly GuidePhase[],
  { difficulty, workout_frequency: frequency }: Choice,
  showOptionalPhase: boolean,
  params: Params,
) {
  const chosen = checkToFilterGuidePhases(params.guide, phases, difficulty, frequency);
  navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
    ...params,
    phases: chosen.filter((phase) => showOptionalPhase || !phase.is_optional),
    difficulty,
    frequency,
    showOptionalPhase,
  });
}
