/*
 * Builds the challenges: single workouts made of one main group, and series whose days are
 * workouts with ids of their own. The days come from mapping over a short list, and the place in
 * that list sets the day number, the id and how hard the day is. Reordering or inserting days
 * therefore gives existing ids to other workouts, and findWorkout looks workouts up by id.
 */
import { circuit, forTime, timedSets } from './groups';
import { easyWarmUp, legStretch } from './shared';
import { reps, seconds } from './slots';
import { challenge, workout } from './workout';

/**
 * Counts days from 1, so day 1 with a hold of 20 gets id 2621 and the name "Day 1: 20 Seconds",
 * and day 7 gets 2627. The series itself has id 2620 and the next challenge 2640, which leaves
 * room for 19 days at most. Three planks grow from 60 to 150 seconds of work over the week.
 */
const plankDay = (day: number, hold: number) =>
  workout({
    id: 2620 + day,
    name: `Day ${day}: ${hold} Seconds`,
    trainer: 'coria',
    picture: 'pilates',
    type: 'CHALLENGE',
    level: 'ALL_LEVELS',
    minutes: [6, 8],
    about: 'A short warm-up, three planks, and you are done for today.',
    groups: [
      timedSets(
        seconds('catCow', 45),
        seconds('plank', hold, { sets: 3 }),
        seconds('childsPose', 45),
      ),
    ],
  });

/**
 * The place of a name decides the load as well as the id. The first day is 2641, with 8 minutes
 * and 10 squat jumps a round; the fifth is 2645, with 12 minutes and 14 jumps.
 */
const sweatDays = ['Legs Awake', 'Arms Alive', 'Rounds of Fire', 'Core Crew', 'Grand Finale'];

/** Single workouts to measure oneself by, and challenges of several days. */
export const challenges = [
  workout({
    id: 2601,
    name: 'The 100 Squat Challenge',
    trainer: 'derud',
    picture: 'strength',
    beside: ['bullseye'],
    type: 'CHALLENGE',
    level: 'BEGINNER',
    minutes: [8, 12],
    about:
      'One hundred squats, shared out over five rounds. Rest when you like: the clock does not judge.',
    groups: [easyWarmUp(), forTime(5, reps('squat', 10), reps('squatPulse', 10)), legStretch()],
  }),
  workout({
    id: 2602,
    name: 'Burpee Mile',
    trainer: 'nevra',
    picture: 'cardio',
    beside: ['trophy', 'fire'],
    type: 'CHALLENGE',
    level: 'ADVANCED',
    minutes: [20, 30],
    about: 'Fifteen minutes of burpees and sprints. Nobody has ever regretted the end of it.',
    groups: [
      easyWarmUp(),
      circuit(1, 15, reps('burpee', 10), reps('skater', 20), reps('highKnees', 40)),
      legStretch(),
    ],
  }),
  challenge({
    id: 2620,
    name: 'Seven Days of Plank',
    trainer: 'coria',
    picture: 'pilates',
    beside: ['calendar', 'sports-medal'],
    type: 'CHALLENGE',
    level: 'BEGINNER',
    minutes: [6, 8],
    isNew: true,
    about:
      'From twenty seconds to fifty in a week. Five minutes a day, and a stronger middle for everything else you do.',
    days: [20, 25, 30, 35, 40, 45, 50].map((hold, place) => plankDay(place + 1, hold)),
  }),
  challenge({
    id: 2640,
    name: 'Five-Day Sweat',
    trainer: 'devuru',
    picture: 'fullBody',
    beside: ['fire', 'calendar'],
    type: 'CHALLENGE',
    level: 'INTERMEDIATE',
    minutes: [15, 20],
    about:
      'Five short workouts on five days in a row. Put all of them into your planner with one tap.',
    days: sweatDays.map((name, place) =>
      workout({
        id: 2641 + place,
        name: `Day ${place + 1}: ${name}`,
        trainer: 'devuru',
        picture: 'cardio',
        type: 'CHALLENGE',
        level: 'INTERMEDIATE',
        minutes: [15, 20],
        about: 'Warm up, keep moving, stretch. See you tomorrow.',
        groups: [
          easyWarmUp(),
          circuit(
            1,
            8 + place,
            reps('squatJump', 10 + place),
            reps('closePushUp', 8),
            reps('standingTwist', 20, { weight: 4 }),
          ),
          legStretch(),
        ],
      }),
    ),
  }),
];
