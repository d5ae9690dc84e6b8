/*
 * Builds stretching workouts out of exercises that are measured in seconds. Each `seconds` call
 * plans one exercise, a group function gathers them, and `workout` turns the groups into a full
 * record with ids, places and equipment. The first routine is exported by itself and also heads
 * the list, under the same id. Minutes are written by hand, not added up from the exercises, whose
 * times come to 240 seconds in that routine.
 */
import { stretchAndRecover, timedSets } from './groups';
import { seconds } from './slots';
import { workout } from './workout';

/** Offered in place of a finisher. */
export const stretchRoutine = workout({
  id: 2301,
  name: 'Stretch & Recover',
  trainer: 'coria',
  picture: 'stretching',
  type: 'STRETCH_AND_RECOVER',
  minutes: [6, 8],
  about: 'Six slow stretches for the muscles that you have just used.',
  groups: [
    stretchAndRecover(
      seconds('childsPose', 45),
      seconds('hipFlexorStretch', 45),
      seconds('seatedFold', 45),
      seconds('cobra', 30),
      seconds('sideBend', 30),
      seconds('bridgeHold', 45),
    ),
  ],
});

/**
 * `workout` does not take `featured` or `is_pre_natal`, so they are spread onto the finished
 * record. The copy leaves `stretchRoutine` itself without the flag, though both share one
 * `exercises` array. Each id must differ from the others here, because exercise ids grow out of
 * it: 2301 gives 230100 to 230105.
 */
export const recovery = [
  { ...stretchRoutine, featured: true },
  {
    ...workout({
      id: 2302,
      name: 'Slow Evening Flow',
      trainer: 'coria',
      picture: 'yoga',
      beside: ['crescent-moon'],
      type: 'STRETCH_AND_RECOVER',
      minutes: [15, 20],
      isNew: true,
      about: 'Dim the lights. Nothing here is difficult, and that is the point.',
      groups: [
        timedSets(
          seconds('catCow', 60),
          seconds('childsPose', 60),
          seconds('cobra', 45),
          seconds('forwardFold', 60),
          seconds('seatedFold', 90),
          seconds('bridgeHold', 60),
        ),
      ],
    }),
    featured: true,
  },
  workout({
    id: 2303,
    name: 'Runner’s Hips',
    trainer: 'pell',
    picture: 'stretching',
    beside: ['running-shoe'],
    type: 'STRETCH_AND_RECOVER',
    minutes: [10, 12],
    about: 'Ten minutes that your next run will thank you for.',
    groups: [
      timedSets(
        seconds('hipFlexorStretch', 60),
        seconds('quadStretch', 45),
        seconds('seatedFold', 60),
        seconds('armReach', 45),
      ),
    ],
  }),
  {
    ...workout({
      id: 2304,
      name: 'Room to Breathe',
      trainer: 'coria',
      picture: 'pregnancy',
      type: 'STRETCH_AND_RECOVER',
      minutes: [10, 12],
      about: 'For the months before birth: open hips, a long back, and nothing flat on your back.',
      groups: [
        timedSets(
          seconds('catCow', 60),
          seconds('childsPose', 60),
          seconds('sideBend', 45),
          seconds('armReach', 45),
        ),
      ],
    }),
    is_pre_natal: true,
  },
];
