/*
 * Shows a count of servings between a button for one fewer and a button for one more. It holds no
 * state: a press hands the new count to the caller, and the number on screen changes when the
 * caller passes it back in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type ServingSizeSelectorProps = {
  /**
   * Expected to be 1 or more. At 1 the first button is disabled, so 2 can become 1 but 1 cannot
   * become 0. There is no upper limit here.
   */
  servingSize: number;
  /**
   * Gets the whole new count, not the difference: from 4 it is told 3 or 5.
   */
  onServingSizeUpdated: (servings: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** For how many a recipe is. The caller keeps the count. */
export const ServingSizeSelector = ({
  servingSize,
  onServingSizeUpdated,
  style,
}: ServingSizeSelectorProps) => (
  <View style={[styles.row, style]}>
    <Step
      label="Fewer servings"
      disabled={servingSize <= 1}
      onPress={() => onServingSizeUpdated(servingSize - 1)}
    />
    <View style={styles.count}>
      <SvgIcons type={ICON_TYPE.Person} width={15} height={15} />
      <AppText text={servingSize} fontSize={FONT_SIZE.L} weight={WEIGHT.SemiBold} />
    </View>
    <Step label="More servings" isMore onPress={() => onServingSizeUpdated(servingSize + 1)} />
  </View>
);

type StepProps = { label: string; isMore?: boolean; disabled?: boolean; onPress: () => void };

function Step({ label, isMore, disabled, onPress }: StepProps) {
  // Border and sign share this colour, so a disabled button turns grey as a whole.
  const colour = disabled ? GraysColour.GrayMedium : PrimaryColour.ActiveBlue;
  return (
    <Touchable
      aria-label={label}
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={SPACING.Xxxxs}
      onPress={onPress}
      style={[styles.step, { borderColor: colour }]}
    >
      {isMore ? (
        <SvgIcons type={ICON_TYPE.ExpandIcon} width={16} height={16} fill={colour} />
      ) : (
        <View style={[styles.minus, { backgroundColor: colour }]} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.M },
  count: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
  step: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
  },
  minus: { width: 13, height: 1, borderRadius: 1 },
});
