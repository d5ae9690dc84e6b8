import {
  FREQUENCIES,
  type Frequency,
  isTrimester,
  type Level,
  type Offers,
  type Trimester,
} from './variants';

/** Some weeks of a program, for one level or trimester and one number of days a week. */
export type Phase = {
  id: number;
  phase: number;
  difficulty: Level;
  workout_frequency: Frequency;
  ppn_trimester: Trimester | null;
  week_count: number;
  is_optional: boolean;
  omit_display_frequency_in_overview: boolean;
  /** What a member chooses between when she may leave the phase out. */
  optional_metadata: PhaseChoice[];
};

export type PhaseChoice = {
  id: number;
  title: string;
  description: string;
  thumbnail: string;
  is_optional_phase: boolean;
};

/**
 * All phases of a program. With choices the first one is optional. When they differ in frequency, each phase has the one
 * in its place, and there is no choice.
 */
export const phasesOfProgram = (
  program: number,
  offers: Offers,
  weeks: number[],
  choices: PhaseChoice[],
  differ: boolean,
) =>
  Object.entries(offers)
    .flatMap(([key, days]) =>
      differ ? [{ key, days }] : days.map((count) => ({ key, days: weeks.map(() => count) })),
    )
    .flatMap(({ key, days }, variant) =>
      weeks.map((week_count, place): Phase => {
        const isOptional = place === 0 && choices.length > 0;
        return {
          id: program * 1000 + variant * 10 + place + 1,
          phase: place + 1,
          difficulty: isTrimester(key) ? 'OPEN_LEVEL' : (key as Level),
          workout_frequency: FREQUENCIES[days[place] ?? 3],
          ppn_trimester: isTrimester(key) ? key : null,
          week_count,
          is_optional: isOptional,
          omit_display_frequency_in_overview: isOptional,
          optional_metadata: isOptional ? choices : [],
        };
      }),
    );

export const isSameVariant = (one: Phase, other: Phase) =>
  Math.floor(one.id / 10) === Math.floor(other.id / 10);
