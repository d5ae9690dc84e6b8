import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProgressRing } from '@/components/small/ProgressRing';
import { WorkoutsText } from '@/constants/texts';
import { Gradient } from '@/design/Gradient';
import { H4 } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getGradientStyleForType } from '@/design/workoutTypeColours';

type RestAfterSet = {
  /** Seconds of rest that are over. */
  currentRestWithWeightTracker?: number;
  /** Seconds of rest in all. */
  totalRestWithWeightTracker?: number;
  /** Whether a rest after a set is on the screen. */
  displayedRestAfterSet?: boolean;
  /** Called once for each rest after a set, in its last second. */
  onRestAfterSetCompleted?: () => void;
};

type MinimisedRestPanelProps = RestAfterSet & {
  restInProgress: boolean;
  /** Minutes and seconds: what is left of the rest, or the length of the next. */
  timeToDisplay: string;
  /** What is left of the rest, in percent. */
  fill: number;
  workoutColor?: string | null;
  disableGradientOnRest?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The rest that goes on, or the one that comes next, while the player is minimised. */
export function MinimisedRestPanel({
  restInProgress,
  timeToDisplay,
  fill,
  workoutColor,
  disableGradientOnRest,
  onPress,
  style,
  ...restAfterSet
}: MinimisedRestPanelProps) {
  useRestAfterSetCompleted(restAfterSet);

  if (!restInProgress) {
    return (
      <View style={[styles.panel, style]}>
        <H4 style={[Styles.textDimGrey, styles.heading]}>Coming Up</H4>
        <View style={styles.content}>
          <View style={Styles.upNextMinimizedCard}>
            <AppText text={timeToDisplay} />
          </View>
          <RestLabel />
        </View>
      </View>
    );
  }

  return (
    <Touchable onPress={onPress} style={[styles.panel, style]}>
      {!disableGradientOnRest && (
        <Gradient
          direction="vertical"
          colors={getGradientStyleForType(workoutColor)}
          style={[StyleSheet.absoluteFill, Styles.shadowBase, styles.gradient]}
        />
      )}
      <View style={styles.content}>
        <ProgressRing
          size={60}
          width={4.8}
          fill={fill}
          tintColor={PrimaryColour.ActiveBlue}
          backgroundColor={PrimaryColour.White}
          style={styles.disc}
        >
          <AppText text={timeToDisplay} />
        </ProgressRing>
        <RestLabel color={disableGradientOnRest ? PrimaryColour.White : undefined} />
      </View>
    </Touchable>
  );
}

const RestLabel = ({ color }: { color?: string }) => (
  <AppText
    text={WorkoutsText.REST}
    color={color}
    weight={WEIGHT.SemiBold}
    numberOfLines={2}
    ellipsizeMode="tail"
  />
);

function useRestAfterSetCompleted({
  currentRestWithWeightTracker = 0,
  totalRestWithWeightTracker = 0,
  displayedRestAfterSet = false,
  onRestAfterSetCompleted,
}: RestAfterSet) {
  const isReported = useRef(false);
  const isOver = currentRestWithWeightTracker + 1 > totalRestWithWeightTracker;

  const update = useEffectEvent(() => {
    if (displayedRestAfterSet && isOver && !isReported.current) onRestAfterSetCompleted?.();
    isReported.current = displayedRestAfterSet && (isReported.current || isOver);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: both decide whether to report.
  useEffect(() => update(), [displayedRestAfterSet, isOver]);
}

const styles = StyleSheet.create({
  panel: { marginTop: 5 },
  // Some of the colours let through what lies behind.
  gradient: { backgroundColor: PrimaryColour.White },
  disc: { backgroundColor: PrimaryColour.White },
  heading: { textAlign: 'right' },
  content: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs, padding: 10 },
});
