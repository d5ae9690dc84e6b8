/*
 * Warm-ups and closing stretches that several strength workouts have in common, kept as functions
 * so that each workout builds a group of its own.
 */
import { stretchAndRecover, warmUp } from './groups';
import { seconds } from './slots';

export const easyWarmUp = () =>
  warmUp(
    seconds('jumpingJack', 30),
    seconds('catCow', 30),
    seconds('squat', 30),
    seconds('sideBend', 30),
  );

/**
 * Lasts 150 seconds, 30 more than the easy one, because it opens with a full minute.
 */
export const liftersWarmUp = () =>
  warmUp(
    seconds('jog', 60),
    seconds('gluteBridge', 30),
    seconds('birdDog', 30),
    seconds('squat', 30),
  );

export const legStretch = () =>
  stretchAndRecover(
    seconds('hipFlexorStretch', 30),
    seconds('quadStretch', 30),
    seconds('seatedFold', 45),
    seconds('childsPose', 45),
  );

export const armStretch = () =>
  stretchAndRecover(
    seconds('sideBend', 30),
    seconds('forwardFold', 45),
    seconds('cobra', 30),
    seconds('childsPose', 45),
  );
