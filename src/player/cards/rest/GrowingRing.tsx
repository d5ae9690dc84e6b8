import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { FACE } from '@/design/text/typeScale';
import { PrimaryColour } from '@/design/theme';
import type { RestCardModel } from '../../rules/DeckModel';
import { useShownSeconds } from '../../usePlayer';
import { BARE, between, CARD_WIDTH, CLEARED, GROWN, STRIP } from '../upNextGeometry';
import { dragOf, useCardPlace } from '../useCardPlace';
import { DIGITS, RING, restText } from './restText';

const SMALL = Math.min(50, STRIP.size);

type GrowingRingProps = {
  card: RestCardModel;
  /** Where it lies on the full card. */
  fullTop: number;
};

/** The ring of the next rest: small on the strip, it grows into that of the card. */
export function GrowingRing({ card: { timing, digits: kind }, fullTop }: GrowingRingProps) {
  const { position, rest } = useCardPlace();
  const left = useShownSeconds(timing);

  const ring = useAnimatedStyle(() => {
    const drag = dragOf(position.get(), rest);
    const follow = (full: number, small: number) => between(drag, [GROWN, BARE], [full, small]);
    const size = follow(RING, SMALL);
    return {
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: follow(10, 5),
      top: between(drag, [CLEARED, BARE], [fullTop, STRIP.top]),
      left: follow((CARD_WIDTH - RING) / 2, STRIP.left),
    };
  });
  const digits = useAnimatedStyle(() => ({
    fontSize: between(dragOf(position.get(), rest), [GROWN, BARE], [RING * DIGITS, SMALL * DIGITS]),
  }));

  return (
    <Animated.View style={[styles.ring, ring]}>
      <Animated.Text allowFontScaling={false} style={[styles.digits, digits]}>
        {restText(kind, left)}
      </Animated.Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: PrimaryColour.ActiveBlue,
  },
  digits: { fontFamily: FACE.Bold, color: PrimaryColour.Midnight },
});
