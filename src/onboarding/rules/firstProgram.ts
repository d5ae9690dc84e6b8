import { DISCLAIMER_TYPE } from '@/constants/contentModel';
import { GuideDifficulty } from '@/constants/enums';
import { checkToFilterGuidePhases } from '@/programs/rules/phases';
import type { Guide, GuidePhase, Offers, UserGuideRequest } from '@/programs/types';

/** What she has chosen on the way to her first program. */
export type ProgramChoices = {
  /** Or a trimester, with how often a week she trains. */
  customised?: { level: string; frequency: string };
  /** Whether she begins with the phase that may be left out; missing where she was not asked. */
  withOptionalPhase?: boolean;
  /** She has agreed to the disclaimer. */
  hasAgreed?: boolean;
  /** YYYY-MM-DD */
  startDate?: string;
  /** The id of her first workout. */
  firstWorkout?: number;
};

export type ProgramStep =
  | { step: 'selector' | 'startDate' | 'firstWorkout' }
  | { step: 'startingPoint'; phase: GuidePhase }
  | { step: 'disclaimer'; type: string }
  | { step: 'set'; request: UserGuideRequest };

/** The levels or trimesters that a program offers. */
export const offeredKeys = (mapping: Offers | null | undefined) =>
  Object.entries(mapping ?? {}).flatMap(([key, frequencies]) => (frequencies ? [key] : []));

/** What comes next between the page of a first program and her planner. Null where a program offers nothing. */
export function nextProgramStep(
  guide: Guide,
  phases: readonly GuidePhase[],
  choices: ProgramChoices,
): ProgramStep | null {
  const customised = choices.customised ?? onlyChoice(guide, phases);
  if (!customised || 'step' in customised) return customised;

  const { level, frequency } = customised;
  const needsCare = guide.is_pre_natal || guide.is_post_natal;
  if (needsCare && !choices.hasAgreed) {
    const type = guide.is_pre_natal ? `PPN_${level}` : DISCLAIMER_TYPE.PPN_POST_NATAL_GUIDE;
    return { step: 'disclaimer', type };
  }
  const { startDate, firstWorkout, withOptionalPhase } = choices;
  if (!startDate) return { step: 'startDate' };
  if (needsCare && firstWorkout === undefined) return { step: 'firstWorkout' };

  const request = {
    guide: guide.id,
    start_date: startDate,
    workout_frequency: frequency,
    // A phase can be for all levels.
    difficulty: guide.is_pre_natal || !level ? GuideDifficulty.OPEN_LEVEL : level,
    ...(guide.is_pre_natal && { ppn_trimester: level }),
    ...(needsCare && { next_workout: firstWorkout }),
    ...(withOptionalPhase !== undefined && { set_optional_phase: withOptionalPhase }),
  };
  return { step: 'set', request };
}

/** What a program leaves no choice about, or else what it asks. */
function onlyChoice(guide: Guide, phases: readonly GuidePhase[]) {
  const mapping = guide.is_pre_natal ? guide.trimester_mapping : guide.difficulty_mapping;
  const [level, ...others] = offeredKeys(mapping);
  if (level === undefined) return null;

  const frequencies = mapping?.[level] ?? [];
  const optional = phases.find((phase) => phase.is_optional && phase.optional_metadata?.length);
  const hasFrequencies = frequencies.length > 1 && !guide.is_multiple_frequency && !optional;
  if (guide.is_pre_natal || others.length > 0 || hasFrequencies) {
    return { step: 'selector' } as const;
  }
  if (optional) return { step: 'startingPoint', phase: optional } as const;
  return { level, frequency: frequencies[0] ?? '' };
}

/** The phases whose workouts she sees: all that are not optional, or those that she has chosen. */
export function phasesToShow(
  guide: Guide,
  phases: readonly GuidePhase[],
  { customised, withOptionalPhase = false }: ProgramChoices,
) {
  const chosen = customised?.level
    ? checkToFilterGuidePhases(guide, phases, customised.level, customised.frequency)
    : phases;
  // Her trimester counts also where the phases have no level.
  const trimester = guide.is_pre_natal ? customised?.level : undefined;
  return chosen.filter(
    (phase) =>
      (withOptionalPhase || !phase.is_optional) &&
      (!trimester || phase.ppn_trimester === trimester),
  );
}
