import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { GuideText } from '@/constants/texts';
import { covered } from '@/design/covered';
import { Styles } from '@/design/styles';
import { AppText, type AppTextProps, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { between, CARD_HEIGHT, IS_LOW, SIDE, STRIP } from './upNextGeometry';
import { dragOf, useCardPlace, useFade, useLying } from './useCardPlace';

type CardFrameProps = {
  testID?: string;
  /** What stands under "Up Next" before the strip grows into the card. */
  strip?: ReactNode;
  /** Lies over both. */
  overlay?: ReactNode;
  /** A finger on the card scrolls what is on it. The deck follows only a `DragHandle`. */
  isScrolled?: boolean;
  /** It lies open on the deck. Only its strip is white. */
  isClear?: boolean;
  /** Buttons below the card. */
  footer?: ReactNode;
  children: ReactNode;
};

/** The white card, wherever it lies in the deck. */
export function CardFrame({
  testID,
  strip,
  overlay,
  isScrolled = false,
  isClear = false,
  footer,
  children,
}: CardFrameProps) {
  const { slot, pan } = useCardPlace();
  const isCurrent = slot === 'current';
  const lying = useLying();
  const content = useFade(isClear ? 'clearContent' : 'content');
  const fading = useFade('strip');

  const card = (
    <Animated.View
      testID={isCurrent ? testID : undefined}
      {...covered(!isCurrent)}
      pointerEvents={isCurrent ? 'auto' : 'none'}
      style={[styles.place, !isClear && Styles.shadowBlackDark, lying]}
    >
      <View style={styles.card}>
        <Animated.View style={[styles.paper, isClear && fading]} />
        <Animated.View style={[styles.content, content]}>{children}</Animated.View>
        {slot === 'upNext' && (
          <Animated.View style={[styles.strip, fading]}>
            <UpNextLabel />
            {strip}
          </Animated.View>
        )}
        {overlay}
      </View>
      {isCurrent && footer && <CardFooter>{footer}</CardFooter>}
    </Animated.View>
  );
  return isScrolled ? card : <GestureDetector gesture={pan}>{card}</GestureDetector>;
}

/** Lets the deck be dragged by a part of a card that scrolls. */
export const DragHandle = (props: ViewProps) => (
  <GestureDetector gesture={useCardPlace().pan}>
    <View collapsable={false} {...props} />
  </GestureDetector>
);

/** It goes as soon as the card leaves its place. */
function CardFooter({ children }: { children: ReactNode }) {
  const { position, rest } = useCardPlace();
  const fading = useAnimatedStyle(() => ({
    opacity: between(dragOf(position.get(), rest), [-60, 0], [0, 1]),
  }));
  return <Animated.View style={[styles.footer, fading]}>{children}</Animated.View>;
}

export const UpNextLabel = () => <StripSummary text={GuideText.UP_NEXT} style={styles.label} />;

/** What the strip says beside a name. */
export const StripSummary = (props: Pick<AppTextProps, 'text' | 'style'>) => (
  <AppText
    numberOfLines={1}
    fontSize={FONT_SIZE.Xs}
    weight={WEIGHT.SemiBold}
    color={GraysColour.OriginalGray}
    {...props}
  />
);

/** What comes next, by its name alone. */
export const StripTitle = (props: { text: string; testID?: string }) => (
  <View style={styles.title}>
    <ZaravovadiText
      {...props}
      fontSize={IS_LOW ? FONT_SIZE.L : FONT_SIZE.H3}
      uppercase
      numberOfLines={2}
    />
  </View>
);

const styles = StyleSheet.create({
  label: { height: STRIP.top - STRIP.labelTop },
  title: { height: STRIP.size, justifyContent: 'center' },
  place: { position: 'absolute', top: 0, left: SIDE, right: SIDE },
  card: { flex: 1, overflow: 'hidden', borderRadius: 16 },
  paper: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.White },
  content: { height: CARD_HEIGHT },
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: STRIP.left,
    paddingTop: STRIP.labelTop,
  },
  footer: {
    position: 'absolute',
    top: CARD_HEIGHT + SPACING.Xs,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SPACING.Xxs,
  },
});
