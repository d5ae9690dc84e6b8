import type { Challenge } from '../../src/challenges/types';
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { addDays, day } from '../days';
import { badgeMedia, competitionBadge, type Medal } from '../media/badge';
import { type Cover, cover } from '../media/cover';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { wordmark } from '../media/wordmark';
import { sixWays } from './subChallenges';

/** Days count from today: a running challenge is always in its second week. */
type Known = Omit<
  Challenge,
  'registrationStartDate' | 'registrationEndDate' | 'startDate' | 'endDate'
> & {
  from: number;
  days: number;
  /** How many workouts in this time earn the badge of an event. */
  goal?: number;
  subs?: ReturnType<typeof sixWays>;
};

const paragraph = (
  paragraphText: string,
  displayCondition: 'ALWAYS' | 'CHALLENGE_COMPLETED' | 'CHALLENGE_NOT_COMPLETED' = 'ALWAYS',
) => ({ paragraphText, displayCondition });

const badgeOf = (medal: Medal) => {
  const { badgeEmptyImageUrl, badgeCompletedImageUrl } = badgeMedia(medal);
  return { badgePlaceholderImageUrl: badgeEmptyImageUrl, badgeImageUrl: badgeCompletedImageUrl };
};

/** Faces of members who have joined. */
const profilePhotos = (['medium', 'dark', 'light', 'medium-light'] as const).map((tone, place) =>
  cover({
    shape: 'portrait',
    gradient: (['blush', 'ocean', 'flame', 'lagoon'] as const)[place] ?? 'ice',
    figure: `woman-curly-hair-${tone}`,
  }),
);

const competition = {
  isEnabled: true,
  showJoinedUsers: true,
  communityText: '[userJoinedCount] women are in. Are you?',
  communityTextAfterJoined: '[userJoinedCount] of us are in this together.',
  ctaBottomExclusive: 'Registration closes on [registrationEndDay]',
  joinedChallngeInfo:
    '[userName], you train with [trainerName]. Your goal: [goalName]. [goalDescription]',
  overviewVideoUrl: CLASS_VIDEO,
  overviewPauseInfo:
    'Your program is marked %{on hold}% for four weeks. It goes on where you left it.',
  overviewDescription:
    'Sixteen workouts, four a week. Each Monday opens a new group, and what is open stays open: life happens. Finish them all, and the badge is yours.',
  profilePhotos,
} as const;

/** The pictures of a competition: its badge, its lettering, and what stands over its pages. */
const looksOf = (
  name: Parameters<typeof wordmark>[0]['name'],
  medal: Medal,
  picture: Omit<Cover, 'shape'>,
) => ({
  ...badgeOf(medal),
  badgeAnimationUrl: competitionBadge(medal),
  primaryLogoImageUrl: wordmark({ name, ink: 'light', form: 'line' }),
  secondaryLogoImageUrl: wordmark({ name, ink: 'dark', form: 'line' }),
  dashboardImageUrl: cover({ ...picture, shape: 'wide' }),
  overviewHeaderImage: cover({ ...picture, shape: 'square' }),
});

const running = sixWays(4101);
const coming = sixWays(4201);

export const challenges: Known[] = [
  {
    type: 'competition-challenge',
    ...competition,
    id: 'new-year-strong',
    name: 'New Year Strong',
    description:
      'Four weeks, one trainer, one goal. Choose yours, and start the year as you want it to go on: with company, good music and a badge that fills up workout by workout until it is whole.',
    from: -10,
    days: 32,
    paragraphs: [
      paragraph('Sixteen workouts fill your badge. Four a week, twenty minutes and up.'),
      paragraph('Choose a trainer and a goal. Both stay with you until the trophy is yours.'),
    ],
    ...looksOf(
      'newYearStrong',
      { gradient: 'flame', figure: 'trophy' },
      {
        gradient: 'night',
        figure: 'woman-lifting-weights-medium',
        beside: ['trophy', 'sparkles'],
      },
    ),
    backgroundTopColor: PrimaryColour.Midnight,
    backgroundBottomColor: SecondaryColour.DarkBlue,
    subs: running,
  },
  {
    type: 'event-challenge',
    id: 'stronger-together',
    name: 'Stronger Together',
    description: 'Twenty workouts in four weeks, each of us where she is.',
    isEnabled: true,
    from: -9,
    days: 28,
    goal: 20,
    paragraphs: [
      paragraph('Finish twenty workouts in four weeks. Every kind counts.', 'ALWAYS'),
      paragraph('Once you have them, the badge is yours to keep.', 'CHALLENGE_NOT_COMPLETED'),
      paragraph('Twenty workouts. Look back at week one, and smile.', 'CHALLENGE_COMPLETED'),
    ],
    ...badgeOf({ gradient: 'ocean', figure: 'sports-medal' }),
    logoImageUrl: wordmark({ name: 'strongerTogether', ink: 'dark', form: 'block' }),
    color: PrimaryColour.IceBlue,
    backgroundImageUrl: cover({
      shape: 'backdrop',
      gradient: 'ice',
      figure: 'woman-cartwheeling-medium-dark',
      beside: ['sparkles', 'red-heart'],
    }),
    ctaButtonLabel: 'What happens when',
    ctaType: 'sanity',
    ctaScreenId: 'stronger-together',
  },
  {
    type: 'event-challenge',
    id: 'move-your-mood',
    name: 'Move Your Mood',
    description: 'Ten workouts against grey days. Bring a song.',
    isEnabled: true,
    from: 7,
    days: 21,
    goal: 10,
    paragraphs: [
      paragraph('Ten workouts in three weeks. Short ones are welcome.'),
      paragraph('Write down how you feel before and after. That is the whole trick.'),
    ],
    ...badgeOf({ gradient: 'blush', figure: 'sun' }),
    logoImageUrl: wordmark({ name: 'moveYourMood', ink: 'dark', form: 'block' }),
    color: PrimaryColour.Pink,
    backgroundImageUrl: cover({
      shape: 'backdrop',
      gradient: 'cream',
      figure: 'woman-dancing-light',
      beside: ['musical-notes', 'sun'],
    }),
  },
  {
    type: 'competition-challenge',
    ...competition,
    id: 'summit-season',
    name: 'Summit Season',
    description:
      'A new year is a mountain with many sides. Pick the one that you like: with weights, on foot or on the mat. We meet at the top, four weeks later.',
    from: 7,
    days: 28,
    paragraphs: [
      paragraph('Sixteen workouts lead to the top, four a week.'),
      paragraph('Join now: your planner fills itself when we set off.'),
    ],
    ...looksOf(
      'summitSeason',
      { gradient: 'lagoon', figure: 'mountain' },
      {
        gradient: 'lagoon',
        figure: 'woman-walking-dark',
        beside: ['mountain', 'sun'],
      },
    ),
    backgroundTopColor: SecondaryColour.DarkBlue,
    backgroundBottomColor: SecondaryColour.MidBlue,
    subs: coming,
  },
];

const dayAt = (count: number, time: string) =>
  new Date(`${addDays(day(), count)}T${time}`).toISOString();

export const datesOf = ({ from, days }: Known) => ({
  // Two weeks before the start; late ones may join for two weeks.
  registrationStartDate: dayAt(from - 14, '00:00:00'),
  registrationEndDate: dayAt(from + 13, '23:59:59'),
  startDate: dayAt(from, '00:00:00'),
  endDate: dayAt(from + days - 1, '23:59:59'),
});

export const findChallenge = (id: string) => challenges.find((one) => one.id === id);

export const findSubChallenge = (id: number) =>
  challenges.flatMap(({ subs = [] }) => subs).find(({ record }) => record.id === id);

/** The competition that a sub-challenge belongs to. */
export const competitionOf = (sub: number) =>
  challenges.find(({ subs = [] }) => subs.some(({ record }) => record.id === sub));

const workouts = new Map(
  challenges.flatMap(({ from, subs = [] }) =>
    subs
      .flatMap((sub) => sub.workouts)
      .map((workout) => [workout.id, { ...workout, competition_challenge_started: from <= 0 }]),
  ),
);
export const findCompetitionWorkout = (id: number) => workouts.get(id);
