import { GuideConstants } from '@/constants/guideConstants';
import { dedupe, sum } from '@/helpers/lists';
import { sameFrequency } from '@/helpers/workoutFrequency';
import { rememberLast } from './rememberLast';

export type GuidePhase = {
  difficulty?: string | null;
  workout_frequency: string;
  week_count: number;
  is_optional?: boolean;
  omit_display_frequency_in_overview?: boolean;
  ppn_trimester?: string | null;
};

export type UserGuide = {
  difficulty?: string | null;
  workout_frequency: string;
  ppn_trimester?: string | null;
  guide?: { is_pre_natal?: boolean } | null;
};

/** Distinct values by their place in an order; those without a place come first. */
const inOrder = (values: readonly string[], order: readonly string[]) =>
  dedupe(values).sort((a, b) => order.indexOf(a) - order.indexOf(b));

const difficultiesOf = (phases: readonly GuidePhase[]) =>
  phases.flatMap((phase) => phase.difficulty ?? []);

export const getGuideFrequencies = rememberLast((phases?: readonly GuidePhase[] | null) =>
  phases
    ? inOrder(
        phases.map((phase) => phase.workout_frequency),
        GuideConstants.frequencyOrdering,
      )
    : null,
);

export const getGuideDifficulties = rememberLast(
  (phases?: readonly GuidePhase[] | null, frequency?: string | null) =>
    phases && frequency
      ? inOrder(
          difficultiesOf(
            phases.filter((phase) => sameFrequency(phase.workout_frequency, frequency)),
          ),
          GuideConstants.difficultyOrdering,
        )
      : null,
);

export const guideHasNoDifficulty = (items: readonly { difficulty?: string | null }[]) =>
  !items.every((item) => item.difficulty);

/** The phases that a member goes through. */
export const filterPhasesForUserGuide = <Phase extends GuidePhase>(
  userGuide: UserGuide,
  phases: readonly Phase[],
) =>
  phases.filter(
    (phase) =>
      phase.difficulty === userGuide.difficulty &&
      sameFrequency(phase.workout_frequency, userGuide.workout_frequency) &&
      (!userGuide.guide?.is_pre_natal || phase.ppn_trimester === userGuide.ppn_trimester),
  );

export const getTotalWeeksForUserGuide = (userGuide: UserGuide, phases: readonly GuidePhase[]) =>
  sum(filterPhasesForUserGuide(userGuide, phases).map((phase) => phase.week_count));

export const isMultipleFrequencyGuide = (
  phases: readonly GuidePhase[] = [],
  guide?: { is_multiple_frequency?: boolean } | null,
) => ({
  allowsMultipleFrequency: guide?.is_multiple_frequency,
  availableFrequencies: dedupe(phases.map((phase) => phase.workout_frequency)),
});
