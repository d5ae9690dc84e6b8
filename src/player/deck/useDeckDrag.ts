import { Gesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { DeviceHeight } from '@/constants/appConstants';
import { SNAP_TOLERANCE } from '@/constants/playerConstants';
import type { DeckModel } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import type { DeckMotion } from './useDeckMotion';

/** So many seconds after it is let go, the deck is taken to be where it would have flown. */
const FLIGHT = 0.05;
/** A touch that moves less is a press. */
const SLACK = 10;

/** Where a swipe leads to, in points and points a second. */
export function targetOf(translation: number, velocity: number) {
  const end = translation + FLIGHT * velocity;
  if (end < -DeviceHeight / SNAP_TOLERANCE) return 'forward';
  return end > DeviceHeight / SNAP_TOLERANCE ? 'back' : 'stay';
}

/** Lets a finger lead the deck up and down. */
export function useDeckDrag(motion: DeckMotion, { back, forward }: DeckModel['drag']) {
  const player = usePlayer();
  const { position, ledBy } = motion;
  const rest = motion.getPlace();

  const letGo = (translation: number, velocity: number) =>
    motion.letGo(velocity, () => {
      const target = targetOf(translation, velocity);
      if (target !== 'stay') player[target]('swipe');
    });

  return Gesture.Pan()
    .enabled(back || forward)
    .activeOffsetY([-SLACK, SLACK])
    .onStart(() => {
      'worklet';
      if (ledBy.get() === 'nobody') ledBy.set('finger');
    })
    .onUpdate(({ translationY }) => {
      'worklet';
      if (ledBy.get() !== 'finger') return;
      const cards = -translationY / DeviceHeight;
      position.set(rest + Math.min(Number(forward), Math.max(-Number(back), cards)));
    })
    .onEnd(({ translationY, velocityY }, isDone) => {
      'worklet';
      if (ledBy.get() !== 'finger') return;
      scheduleOnRN(letGo, isDone ? translationY : 0, isDone ? velocityY : 0);
    });
}
