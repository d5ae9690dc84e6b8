import { createContext, use } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { DeviceHeight } from '@/constants/appConstants';
import { cardAt, type DeckSize, type FADES, fadeAt, type Slot } from './upNextGeometry';

/** Where a card lies, and how it follows the deck. */
export type CardPlace = {
  slot: Slot;
  /** Where the deck looks, in cards. The card lies as its slot says while that is `rest`. */
  position: SharedValue<number>;
  rest: number;
  /** How far a new strip still has to rise. */
  entrance: SharedValue<number>;
  size: DeckSize;
  /** The strip is in view; else it waits under the edge. */
  isShown: boolean;
  /** Drags the deck by the card. */
  pan: PanGesture;
};

export const CardPlaceContext = createContext<CardPlace | null>(null);

export function useCardPlace() {
  const place = use(CardPlaceContext);
  if (!place) throw new Error('There is no deck around this card');
  return place;
}

/** Names for tests. In a deck only the card in the middle has them. */
export function useTestIDs() {
  const slot = use(CardPlaceContext)?.slot ?? 'current';
  return (testID: string) => (slot === 'current' ? testID : undefined);
}

/** How far the deck is dragged, in points. */
export function dragOf(position: number, rest: number) {
  'worklet';
  return (rest - position) * DeviceHeight;
}

/** The place and the height of a card. */
export function useLying() {
  const { slot, position, rest, entrance, size, isShown } = useCardPlace();
  return useAnimatedStyle(() => {
    const options = { isShown, entrance: entrance.get() };
    const { top, height } = cardAt(slot, dragOf(position.get(), rest), size, options);
    return { height, transform: [{ translateY: top }] };
  });
}

/** Lets a part of a strip come or go while it grows. On a full card all parts of it are there. */
export function useFade(part: keyof typeof FADES) {
  const { slot, position, rest } = useCardPlace();
  const isStrip = slot === 'upNext';
  return useAnimatedStyle(() => ({
    opacity: isStrip ? fadeAt(part, dragOf(position.get(), rest)) : part === 'strip' ? 0 : 1,
  }));
}
