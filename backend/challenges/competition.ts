import type { SubChallenge } from '../../src/challenges/types';
import type { Workout } from '../../src/workout/types';
import type { ExerciseKey } from '../exercises/exercises';
import { cover } from '../media/cover';
import type { Figure, training } from '../media/figures';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { trainerCover } from '../media/trainers';
import type { TrainerKey } from '../trainers/trainerIds';
import { trainer as trainerOf } from '../trainers/trainers';
import { benchmark, rounds, sets } from '../workouts/groups';
import { armStretch, easyWarmUp, legStretch, liftersWarmUp } from '../workouts/shared';
import { reps, seconds } from '../workouts/slots';
import { workout } from '../workouts/workout';

type Session = {
  name: string;
  picture: keyof typeof training;
  moves: [ExerciseKey, ExerciseKey, ExerciseKey];
};

type Choice = {
  value: string;
  title: string;
  about: string;
  figure: Figure;
  trainer: TrainerKey;
  session: Session;
};

type Wish = {
  id: number;
  goal: { id: number; title: string; about: string; figure: Figure };
  trainer: TrainerKey;
  about: string;
  levels: string[];
  /** The first four of a week. Where there is a question, the answer decides on the last one. */
  week: Session[];
  choices?: Choice[];
  joined: number;
  isClosed?: boolean;
};

const GROUPS = ['Find your feet', 'Build it up', 'Hold on', 'Show it'];
/** The days of a week on which its workouts are released. */
const RELEASES = [0, 2, 4, 5];

/** The day of each workout, counted from the start of the competition. */
export const releaseDay = (place: number) => 7 * Math.floor(place / 4) + (RELEASES[place % 4] ?? 0);

/** A part of a competition: one trainer and one goal, with 16 workouts in four groups. */
export function subChallenge({ id, trainer, goal, week, choices = [], ...wish }: Wish) {
  const image = trainerCover(trainer, week[0]?.picture ?? 'strength', {
    shape: 'square',
  });

  /** Sixteen workouts for each answer; their ids tell them apart. */
  const workoutsFor = (choice?: Choice): Workout[] =>
    GROUPS.flatMap((group, round) =>
      week.map((session, place) =>
        competitionWorkout(
          (place === 3 && choice?.session) || session,
          group,
          4 * round + place,
          choice,
        ),
      ),
    );

  function competitionWorkout(session: Session, group: string, place: number, choice?: Choice) {
    const [first, second, third] = session.moves;
    const isTest = place === 0 || place === 15;
    const round = Math.floor(place / 4);
    return {
      ...workout({
        id: id * 1000 + (choice ? choices.indexOf(choice) * 100 : 0) + place,
        name: isTest ? 'The Minute Test' : session.name,
        trainer: choice?.session === session ? choice.trainer : trainer,
        picture: session.picture,
        type: 'COMPETITION_CHALLENGE',
        level: 'ALL_LEVELS',
        minutes: [15 + 5 * round, 20 + 5 * round],
        about: isTest
          ? 'One minute of push-ups, counted honestly. You will meet this minute again at the end.'
          : 'Warm up, three exercises in rounds, stretch. A little more than last week, and never alone.',
        groups: [
          round % 2 ? liftersWarmUp() : easyWarmUp(),
          isTest
            ? benchmark('REPS', seconds('pushUp', 60))
            : rounds(2 + round, reps(first, 12), reps(second, 12), reps(third, 16)),
          ...(isTest ? [sets(reps(first, 10, { sets: 2 }))] : []),
          place % 2 ? armStretch() : legStretch(),
        ],
      }),
      day_number: releaseDay(place) + 1,
      competition_challenge_workout_group: { name: group },
      is_competition_challenge_workout: true,
    };
  }

  const record = {
    id,
    name: goal.title,
    description: wish.about,
    image,
    video_url: CLASS_VIDEO,
    registration_open: !wish.isClosed,
    release_hour: '05:00:00',
    use_user_local_time: true,
    trainers: [trainerOf(trainer)],
    difficulties: wish.levels,
    goal: {
      id: goal.id,
      title: goal.title,
      description: goal.about,
      icon: cover({ shape: 'square', gradient: 'cream', figure: goal.figure }),
    },
    optional_metadata_workouts: choices.length
      ? {
          id: id * 10,
          title: 'Your fourth workout',
          description: 'Three workouts a week are set. Which one would you like to add?',
          key: 'optional_workout_type',
          action_button_text: "Let's go",
          options: choices.map(({ value, title, about, figure }, order) => ({
            id: id * 10 + order + 1,
            title,
            description: about,
            order,
            value,
            thumbnail: cover({ shape: 'square', gradient: 'ice', figure }),
            overview_image: cover({ shape: 'square', gradient: 'ice', figure }),
          })),
        }
      : null,
  } satisfies SubChallenge;

  const plans = choices.length ? choices.map(workoutsFor) : [workoutsFor()];
  return {
    record,
    joined: wish.joined,
    workouts: plans.flat(),
    /** The workouts of a member, as she answered the question. */
    workoutsOf: (answer?: string) =>
      plans[choices.findIndex(({ value }) => value === answer)] ?? plans[0] ?? [],
    /** What she chose for her fourth workout, and with whom. */
    preferenceOf(answer?: string) {
      const choice = choices.find(({ value }) => value === answer);
      return choice && { title: choice.title, trainer: trainerOf(choice.trainer) };
    },
  };
}
