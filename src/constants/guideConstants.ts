/** Small letters, as routes and requests carry them; phases of a program have them in capitals. */
const frequency = {
  THREE_TIMES_PER_WEEK: 'three_times_per_week',
  FOUR_TIMES_PER_WEEK: 'four_times_per_week',
  FIVE_TIMES_PER_WEEK: 'five_times_per_week',
} as const;

const timesPerWeek = new Map<string, number>([
  [frequency.THREE_TIMES_PER_WEEK, 3],
  [frequency.FOUR_TIMES_PER_WEEK, 4],
  [frequency.FIVE_TIMES_PER_WEEK, 5],
]);

/** The compiler then lets the table be asked with any text, as the server sends them. */
const byAnyName = <Names extends object>(names: Names) =>
  names as Names & Partial<Record<string, string>>;

export const GuideConstants = {
  frequency,
  frequencyOrdering: [
    'THREE_TIMES_PER_WEEK',
    'FOUR_TIMES_PER_WEEK',
    'FIVE_TIMES_PER_WEEK',
  ] as readonly string[],
  convertFrequencyToNumber: (key: string) => timesPerWeek.get(key.toLowerCase()) ?? null,

  difficulty: byAnyName({
    BEGINNER: 'Beginner',
    INTERMEDIATE: 'Intermediate',
    ADVANCED: 'Advanced',
    EXPERT: 'Expert',
    BEGINNER_INTERMEDIATE: 'Beg - Int',
    INTERMEDIATE_ADVANCED: 'Int - Adv',
    ADVANCED_EXPERT: 'Adv - Exp',
    ALL_LEVELS: 'All Levels',
  }),
  difficultyOrdering: [
    'BEGINNER',
    'INTERMEDIATE',
    'ADVANCED',
    'EXPERT',
    'BEGINNER_INTERMEDIATE',
    'INTERMEDIATE_ADVANCED',
    'ADVANCED_EXPERT',
    'ALL_LEVELS',
  ] as readonly string[],
  /** By the names that the groups of the challenge list show. */
  challengeOrder: [
    'Beginner',
    'Intermediate',
    'Advanced',
    'Beg - Int',
    'Int - Adv',
    'Adv - Exp',
  ] as readonly string[],

  trainerFirstNames: {
    DERUD: 'derud',
    DEVURU: 'devuru',
    CORIA: 'coria',
    PELL: 'pell',
    NEVRA: 'nevra',
    ILOR: 'ilor',
  },
  /** Each trainer's greeting, by its file name among the app's videos. */
  trainerVideos: byAnyName({
    derud: 'derud.mp4',
    devuru: 'devuru.mp4',
    coria: 'coria.mp4',
    pell: 'pell.mp4',
    nevra: 'nevra.mp4',
    ilor: 'ilor.mp4',
  }),
} as const;
