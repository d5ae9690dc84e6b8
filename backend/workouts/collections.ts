/*
 * Groups existing catalogue workouts under new titles, so a workout here is the same object as in
 * the catalogue. One collection holds three smaller ones, each with its own id. Ids must differ
 * from those in the catalogue, because findWorkout puts both into one map, where a later entry
 * replaces an earlier one.
 */
import { catalogue } from './catalogue';
import { challenge } from './workout';

/**
 * The result follows the catalogue, not the arguments: pick(2710, 2107) gives 2107 first. An id
 * that the catalogue lacks is left out silently.
 */
const pick = (...ids: number[]) => catalogue.filter(({ id }) => ids.includes(id));

/** Workouts of the catalogue that editors put together. Lists open them as one. */
export const collections = [
  challenge({
    id: 2801,
    name: 'Strong from the Middle',
    trainer: 'coria',
    picture: 'pilates',
    beside: ['gem-stone'],
    minutes: [5, 30],
    about: 'Everything that makes planks shorter.',
    days: pick(2107, 2403, 2710, 2711, 2712),
  }),
  challenge({
    id: 2802,
    name: 'A Day of Small Workouts',
    trainer: 'devuru',
    picture: 'fullBody',
    beside: ['alarm-clock'],
    minutes: [5, 20],
    about: 'One for each part of your day.',
    days: [
      challenge({
        id: 2803,
        name: 'Morning',
        trainer: 'coria',
        picture: 'yoga',
        beside: ['sun'],
        minutes: [5, 20],
        about: 'Before anybody asks you for anything.',
        days: pick(2401, 2716, 2734, 2735, 2736),
      }),
      challenge({
        id: 2804,
        name: 'Lunch break',
        trainer: 'devuru',
        picture: 'boxing',
        beside: ['hot-beverage'],
        minutes: [5, 20],
        about: 'Back at your desk with warm cheeks.',
        days: pick(2503, 2103, 2703, 2713, 2720),
      }),
      challenge({
        id: 2805,
        name: 'Evening',
        trainer: 'coria',
        picture: 'stretching',
        beside: ['crescent-moon'],
        minutes: [5, 15],
        about: 'The last thing on the list, and the best one.',
        days: pick(2504, 2303, 2737, 2740, 2742),
      }),
    ],
  }),
];
