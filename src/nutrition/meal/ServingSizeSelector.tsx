import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MealText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type ServingSizeSelectorProps = {
  servingSize: number;
  onServingSizeUpdated: (servings: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** For how many a recipe is shown, or written. */
export const ServingSizeSelector = ({
  servingSize,
  onServingSizeUpdated,
  style,
}: ServingSizeSelectorProps) => (
  <View style={[styles.row, style]}>
    <RoundButton
      icon={ICON_TYPE.Minimise}
      name={MealText.FEWER_SERVINGS}
      disabled={servingSize <= 1}
      onPress={() => onServingSizeUpdated(servingSize - 1)}
    />
    <View
      accessible
      aria-label={MealText.servings(servingSize)}
      aria-live="polite"
      style={styles.count}
    >
      <SvgIcons type={ICON_TYPE.Person} size={ICON_SIZE.S} />
      <AppText text={servingSize} fontSize={FONT_SIZE.L} weight={WEIGHT.SemiBold} />
    </View>
    <RoundButton
      icon={ICON_TYPE.ExpandIcon}
      name={MealText.MORE_SERVINGS}
      onPress={() => onServingSizeUpdated(servingSize + 1)}
    />
  </View>
);

type RoundButtonProps = {
  icon: ICON_TYPE;
  name: string;
  disabled?: boolean;
  onPress: () => void;
};

function RoundButton({ icon, name, disabled, onPress }: RoundButtonProps) {
  const colour = disabled ? GraysColour.GrayMedium : PrimaryColour.ActiveBlue;
  return (
    <Touchable
      aria-label={name}
      activeOpacity={0.7}
      hitSlop={8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { borderColor: colour }]}
    >
      <SvgIcons type={icon} width={16} height={16} fill={colour} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.M },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxxxs,
    minWidth: 48,
  },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
