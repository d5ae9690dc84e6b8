import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { DeviceHeight } from '@/constants/appConstants';
import { swallowPress } from '@/platform/swallowPress';
import type { CardPlace } from '../cards/useCardPlace';
import type { DeckModel } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import { swipeTarget } from './swipeTarget';
import type { DeckMotion } from './useDeckMotion';

/** A touch that moves less is a press. */
const SLACK = 10;

/** Lets a finger lead the deck up and down. */
export function useDeckDrag(
  motion: DeckMotion,
  { slot, rest }: Pick<CardPlace, 'slot' | 'rest'>,
  { back, forward }: DeckModel['drag'],
) {
  const player = usePlayer();
  const { position, ledBy } = motion;

  // When the card under her finger goes, nobody hears any more of the finger.
  const isCurrent = slot === 'current';
  useEffect(() => (isCurrent ? motion.drop : undefined), [motion, isCurrent]);

  const letGo = (translation: number, velocity: number) => {
    swallowPress();
    motion.letGo(velocity, () => {
      const target = swipeTarget(translation, velocity);
      if (target !== 'stay') player[target]('swipe');
    });
  };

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
