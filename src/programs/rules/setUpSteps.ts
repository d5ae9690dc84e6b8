import { DISCLAIMER_TYPE } from '@/constants/contentModel';
import { dayText } from '@/helpers/dates';
import type { Guide, GuidePhase, UserGuide, UserGuideRequest } from '../types';
import type { formatPhasesForChooseGuide } from './chooseGuideData';
import { userIsChangingPlan } from './customise';
import { isTrimesterAsDifficulty } from './phases';

/** What a program offers to choose from. */
export type GuideOffer = NonNullable<ReturnType<typeof formatPhasesForChooseGuide<GuidePhase>>>;

/** How she came to a program. */
export type SetUpMode = {
  /** She only looks around. */
  explore?: boolean;
  changePlan?: boolean;
  fromSignup?: boolean;
};

export type CustomisedProgram = {
  /** Or a trimester. */
  difficulty?: string | null;
  frequency?: string | null;
  /** Of a first program. */
  startDay?: Date | null;
};

export type SetUpChoices = {
  startingPoint?: { phase: GuidePhase; showOptionalPhase: boolean };
  customised?: CustomisedProgram;
  /** She has agreed to the disclaimer. */
  hasAgreed?: boolean;
};

export type SetUpStep =
  | { step: 'options'; phase: GuidePhase }
  | { step: 'customise'; phase?: undefined }
  | { step: 'disclaimer'; type: string }
  | {
      step: 'overview';
      choice: { difficulty?: string | null; workout_frequency?: string | null };
      /** Missing where there is no optional phase to ask about. */
      showOptionalPhase?: boolean;
    }
  | { step: 'set'; request: UserGuideRequest };

/** Before and after a birth she agrees to a disclaimer first. */
export const needsConsent = (guide: Pick<Guide, 'is_pre_natal' | 'is_post_natal'>) =>
  guide.is_pre_natal || guide.is_post_natal;

/** What comes next between a program's page and her planner: first her choices, then the disclaimer. */
export function setUpSteps(
  guide: Guide,
  { difficulties, frequencies, trimesters = [], phases }: GuideOffer,
  { startingPoint, customised, hasAgreed }: SetUpChoices,
  { explore, changePlan, fromSignup }: SetUpMode,
  userGuide: UserGuide | null | undefined,
): SetUpStep {
  const hasChoice = [difficulties, frequencies, trimesters].some(({ length }) => length > 1);
  const optional = phases.find((phase) => phase.is_optional && phase.optional_metadata?.length);
  if (hasChoice && !customised) return { step: 'customise' };
  if (!hasChoice && optional && !startingPoint) return { step: 'options', phase: optional };

  const { difficulty, frequency, startDay } = customised ?? {
    difficulty: startingPoint?.phase.difficulty ?? difficulties[0],
    frequency: startingPoint?.phase.workout_frequency ?? frequencies[0],
  };
  const disclaimer = isTrimesterAsDifficulty(difficulty)
    ? `PPN_${difficulty}`
    : guide.is_post_natal && DISCLAIMER_TYPE.PPN_POST_NATAL_GUIDE;
  if (disclaimer && !hasAgreed) return { step: 'disclaimer', type: disclaimer };

  // As long as nobody knows whether she has a program, she is asked before one is set.
  const isFirst =
    !userIsChangingPlan(fromSignup, changePlan, userGuide) &&
    (fromSignup || userGuide !== undefined);
  if (startDay && isFirst && !explore) {
    return {
      step: 'set',
      request: {
        guide: guide.id,
        start_date: dayText(startDay),
        workout_frequency: frequency ?? undefined,
        difficulty: difficulty ?? undefined,
      },
    };
  }
  return {
    step: 'overview',
    choice: { difficulty, workout_frequency: frequency },
    showOptionalPhase: startingPoint?.showOptionalPhase,
  };
}
