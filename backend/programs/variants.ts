export const LEVELS = [
  'ALL_LEVELS',
  'OPEN_LEVEL',
  'BEGINNER',
  'INTERMEDIATE',
  'ADVANCED',
  'EXPERT',
  'BEGINNER_INTERMEDIATE',
  'ADVANCED_EXPERT',
] as const;
export type Level = (typeof LEVELS)[number];

/** They take the place of levels in a program for pregnancy. */
export const TRIMESTERS = ['TRIMESTER_1', 'TRIMESTER_2', 'TRIMESTER_3'] as const;
export type Trimester = (typeof TRIMESTERS)[number];
export const isTrimester = (key: string): key is Trimester => key.startsWith('TRIMESTER');

/** How often a week a member trains. */
export const FREQUENCIES = {
  3: 'THREE_TIMES_PER_WEEK',
  4: 'FOUR_TIMES_PER_WEEK',
  5: 'FIVE_TIMES_PER_WEEK',
} as const;
export type DaysAWeek = keyof typeof FREQUENCIES;
export type Frequency = (typeof FREQUENCIES)[DaysAWeek];

export const daysAWeek = (frequency: Frequency) =>
  Number(Object.entries(FREQUENCIES).find(([, key]) => key === frequency)?.[0]);

/** The ways in which a program is offered. */
export type Offers = Partial<Record<Level | Trimester, DaysAWeek[]>>;
