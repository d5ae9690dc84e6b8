import { benchmark, repMax } from './groups';
import { armStretch, legStretch, liftersWarmUp } from './shared';
import { holdUntilFailure, reps, seconds, steps } from './slots';
import { workout } from './workout';

/** Tests that a member repeats after some weeks. */
export const benchmarks = [
  workout({
    id: 2201,
    name: 'Strength Test',
    trainer: 'derud',
    picture: 'strength',
    beside: ['trophy'],
    type: 'OTHER_WORKOUT',
    level: 'ALL_LEVELS',
    minutes: [30, 40],
    about:
      'Three numbers to come back to: how many push-ups, how long a plank, how heavy a squat. There is no bad result, only a first one.',
    groups: [
      liftersWarmUp(),
      benchmark('REPS', seconds('pushUp', 60)),
      benchmark('TIME', holdUntilFailure('plank')),
      benchmark('WEIGHT', reps('gobletSquat', 5, { weight: 16 })),
      armStretch(),
    ],
  }),
  workout({
    id: 2202,
    name: 'Five-Rep Best',
    trainer: 'derud',
    picture: 'strength',
    beside: ['1st-place-medal'],
    type: 'OTHER_WORKOUT',
    level: 'ADVANCED',
    minutes: [35, 45],
    about:
      'Work up to the heaviest five reps you can do well. From these the app estimates what you could lift once.',
    groups: [
      liftersWarmUp(),
      repMax(5, steps('barbellSquat', [12, 8, 5], 40), steps('hipThrust', [12, 8, 5], 60)),
      legStretch(),
    ],
  }),
];
