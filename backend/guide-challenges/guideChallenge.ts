/*
 * Turns the short description of a challenge into what the API sends: the challenge, a function
 * that builds its classes for one level and frequency, and the classes of all offered pairs. That
 * list comes from the same function, so a class has the same id and content whichever way it is
 * reached.
 */
import type { GuideChallenge } from '../../src/programs/types';
import type { LiveWorkout } from '../../src/workout/types';
import type { Figure, training } from '../media/figures';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { trainerCover } from '../media/trainers';
import { type DaysAWeek, FREQUENCIES, type Level } from '../programs/variants';
import type { TrainerKey } from '../trainers/trainerIds';
import { trainer } from '../trainers/trainers';
import { liveWorkout } from '../workouts/workout';

type Session = {
  name: string;
  picture: keyof typeof training;
  about: string;
  /** She may leave it out. */
  isOptional?: boolean;
};

type Wish = {
  id: number;
  name: string;
  trainers: [TrainerKey, ...TrainerKey[]];
  picture: keyof typeof training;
  beside?: Figure[];
  summary: string;
  /** Paragraphs. */
  about: string[];
  weeks: number;
  minutes: number;
  /** With more than one way she chooses before she joins. */
  offers: Partial<Record<Level, DaysAWeek[]>>;
  /** The classes of a week. Who trains less often leaves out the last ones. */
  week: Session[];
  isForOnboarding?: boolean;
};

/**
 * Offered and asked frequencies are both compared in lower case, so workoutsOf accepts either
 * spelling.
 */
const keyOf = (days: DaysAWeek) => FREQUENCIES[days].toLowerCase();

/** A challenge as the REST API shows it, and its classes at each level and frequency. */
export function guideChallenge({ id, offers, ...wish }: Wish) {
  const [first] = wish.trainers;
  const levels = Object.keys(offers) as Level[];
  // The set drops numbers that several levels offer: 3, 3, 4, 4, 5 become 3, 4, 5. Sorting
  // compares them as text, which is the right order for single digits.
  const frequencies = [...new Set(Object.values(offers).flat())].sort();

  const challenge = {
    id,
    name: wish.name,
    description: wish.about.map((text) => `<p>${text}</p>`).join(''),
    short_description: wish.summary,
    image: trainerCover(first, wish.picture, { shape: 'tall', beside: wish.beside }),
    video_preview_url: CLASS_VIDEO,
    workout_colour: 'GUIDE_CHALLENGE',
    trainers: wish.trainers.map(trainer),
    can_customise: Object.values(offers).flat().length > 1,
    difficulties: levels,
    frequencies: frequencies.map(keyOf),
    difficulty_mapping: Object.fromEntries(
      Object.entries(offers).map(([level, days]) => [level, days.map(keyOf)]),
    ),
    workout_frequency: keyOf(frequencies[0] ?? 3),
    workout_frequency_display: null,
    duration_weeks: wish.weeks,
    duration_workouts: wish.minutes,
    is_available_for_onboarding: wish.isForOnboarding ?? true,
  } satisfies GuideChallenge;

  /** Without a choice those of the first level and its lowest frequency. */
  function workoutsOf(
    difficulty: string | undefined = levels[0],
    frequency = challenge.workout_frequency,
  ) {
    // An unknown level gives place -1, so level is undefined and the check below refuses it.
    const place = levels.indexOf(difficulty as Level);
    const days = frequencies.find((count) => keyOf(count) === frequency.toLowerCase());
    const level = levels[place];
    // The frequency must be offered at this very level. With 3 days for BEGINNER and 3 or 4 for
    // INTERMEDIATE, a beginner who asks for 4 gets undefined.
    if (!level || !days || !offers[level]?.includes(days)) return undefined;

    return Array.from({ length: wish.weeks * days }, (_, index): LiveWorkout => {
      // A week needs at least as many classes as the highest number of days, or this line throws.
      // With 3 days, index 7 takes the second class (7 % 3 = 1) and falls into week 3.
      const { isOptional = false, ...session } = wish.week[index % days] as Session;
      // The id packs the whole choice: challenge 32, second level, 4 days and index 5 give 3200000
      // + 10000 + 4000 + 5 = 3214005. Ids stay distinct while the index is below 1000 and place
      // and days are below 10.
      return {
        ...liveWorkout({
          ...session,
          id: id * 100_000 + place * 10_000 + days * 1000 + index,
          trainer: wish.trainers[index % wish.trainers.length] ?? first,
          type: 'GUIDE_CHALLENGE',
          category: wish.name,
          level,
          minutes: [wish.minutes, wish.minutes],
          needs: ['mat'],
        }),
        type_of_workout: 'guide_challenge',
        is_guide_challenge_workout: true,
        is_optional: isOptional,
        day_number: index + 1,
        guide_challenge_workout_group: { name: `Week ${Math.floor(index / days) + 1}` },
      };
    });
  }

  const workouts = levels.flatMap((level) =>
    (offers[level] ?? []).flatMap((days) => workoutsOf(level, keyOf(days)) ?? []),
  );
  return { challenge, workoutsOf, workouts };
}
