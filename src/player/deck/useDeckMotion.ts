import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  makeMutable,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DeviceHeight } from '@/constants/appConstants';
import { DECK_MOVE } from '@/constants/playerConstants';
import { ENTRANCE } from '../cards/upNextGeometry';
import type { SnapPoint } from '../engine/PlayerPorts';

/** How the player's cards move when nobody holds them. */
export const STANDARD_EASING = Easing.inOut(Easing.ease);

const BY_BUTTON = { duration: DECK_MOVE, easing: STANDARD_EASING };
const THROWN = { stiffness: 332, damping: 37, mass: 1, overshootClamping: true };
const NEW_STRIP = { duration: 500, easing: STANDARD_EASING };

/** The motion of a deck, for as long as the deck is there. */
export function useDeckMotion(isStripStill: () => boolean) {
  const [motion] = useState(() => new DeckMotion(isStripStill));
  useEffect(() => () => motion.close(), [motion]);
  return motion;
}

/**
 * Moves the cards. They lie in a row, and what moves is the place that is looked at: a card that has arrived in the
 * middle stays where it is, while the next ones take their places around it.
 */
export class DeckMotion {
  /** The place that is looked at. Between two whole numbers the deck is on its way. */
  readonly position = makeMutable(0);
  /** How far the strip at the foot still has to rise, in points. */
  readonly entrance = makeMutable(0);
  /** Who leads the deck: a finger can take it only while it rests. */
  readonly ledBy = makeMutable<'nobody' | 'finger' | 'itself'>('nobody');

  private place = 0;
  /** The move that is under way. One that returns can be overtaken by a press. */
  private move: object | null = null;
  /** How fast it was let go, in cards a second. */
  private velocity: number | null = null;
  private readonly listeners = new Set<() => void>();

  /** @param isStripStill tells whether a new strip is in its place at once. */
  constructor(private readonly isStripStill: () => boolean) {}

  /** The place where the deck rests. */
  getPlace = () => this.place;

  subscribe = (onChange: () => void) => {
    this.listeners.add(onChange);
    return () => {
      this.listeners.delete(onChange);
    };
  };

  /** A finger has left the deck. It goes on with the same speed where `step` leads to, or returns. */
  letGo(pointsASecond: number, step: () => void) {
    this.velocity = -pointsASecond / DeviceHeight;
    step();
    if (!this.move) this.snapTo(1, () => {});
    this.velocity = null;
  }

  /** The deck returns from a drag that has lost its card. */
  drop = () => {
    if (this.ledBy.get() === 'finger') this.snapTo(1, () => {});
  };

  snapTo = (point: SnapPoint, settled: () => void) => {
    const target = this.place + 1 - point;
    const { velocity } = this;
    this.velocity = null;
    const move = {};
    this.move = move;
    this.ledBy.set('itself');
    const arrive = () => {
      if (this.move === move) {
        this.move = null;
        this.ledBy.set('nobody');
      }
      if (target !== this.place) this.arriveAt(target);
      settled();
    };
    const onEnd = () => {
      'worklet';
      scheduleOnRN(arrive);
    };
    this.position.set(
      velocity === null
        ? withTiming(target, BY_BUTTON, onEnd)
        : withSpring(target, { ...THROWN, velocity }, onEnd),
    );
  };

  close() {
    cancelAnimation(this.position);
    cancelAnimation(this.entrance);
  }

  private arriveAt(place: number) {
    this.place = place;
    if (!this.isStripStill()) {
      this.entrance.set(ENTRANCE);
      this.entrance.set(withTiming(0, NEW_STRIP));
    }
    for (const onChange of this.listeners) onChange();
  }
}
