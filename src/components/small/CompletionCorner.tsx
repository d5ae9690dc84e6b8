import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckboxTickIcon } from '@/components/icons';
import { CardText } from '@/constants/texts/cardText';
import { PrimaryColour, SecondaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';
import { Path, Svg } from '@/platform/drawing';

type Look = { tick: { width: number; height: number }; inset: number };

/** By the length of the corner's two short sides. */
const LOOKS = {
  40: { tick: { width: 13, height: 12 }, inset: 7 },
  50: { tick: { width: 16, height: 15 }, inset: 7 },
  70: { tick: { width: 16, height: 15 }, inset: 15 },
} satisfies Record<number, Look>;

type CompletionCornerProps = {
  side: keyof typeof LOOKS;
  /** The type of workout whose colour the corner takes. */
  workoutColor?: string | null;
  /** In the lower left corner instead of the upper one. */
  isAtBottom?: boolean;
};

/** Marks a picture as that of something done. */
export function CompletionCorner({ side, workoutColor, isAtBottom }: CompletionCornerProps) {
  const { tick, inset } = LOOKS[side];
  const edge: keyof ViewStyle = isAtBottom ? 'bottom' : 'top';
  const triangle = isAtBottom ? 'M0 0 1 1H0Z' : 'M0 0H1L0 1Z';
  return (
    <View
      role="img"
      aria-label={CardText.COMPLETED}
      pointerEvents="none"
      style={[styles.corner, { width: side, height: side, [edge]: 0 }]}
    >
      <Svg width={side} height={side} viewBox="0 0 1 1">
        {/* Some colours of workouts let the picture shine through. */}
        <Path d={triangle} fill={PrimaryColour.White} />
        <Path
          d={triangle}
          fill={workoutColor ? getColorForType(workoutColor) : SecondaryColour.Turquoise}
        />
      </Svg>
      <View style={[styles.tick, { left: inset, [edge]: inset }]}>
        {/* White would not show on the pale colours of workouts. */}
        <CheckboxTickIcon
          {...tick}
          fill={workoutColor ? PrimaryColour.Midnight : PrimaryColour.White}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', left: 0 },
  tick: { position: 'absolute' },
});
