import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type CharCircleSmallProps = {
  char: string | number;
  /** What it stands for, where that is not plain. */
  'aria-label'?: string;
  isSelected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  noMarginRight?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A round choice of one character: a day, or how many of them a week. */
export const CharCircleSmall = ({
  char,
  isSelected,
  disabled,
  onPress,
  noMarginRight,
  style,
  ...label
}: CharCircleSmallProps) => (
  <Touchable
    {...label}
    activeOpacity={0.7}
    aria-selected={isSelected}
    disabled={disabled || isSelected}
    onPress={() => onPress?.()}
    style={[
      Styles.buttonRoundXSmall,
      styles.circle,
      isSelected ? styles.selected : disabled && Styles.inactive,
      !noMarginRight && styles.space,
      style,
    ]}
  >
    <AppText
      text={char}
      color={isSelected ? PrimaryColour.White : PrimaryColour.Midnight}
      fontSize={FONT_SIZE.S}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 5,
    borderWidth: 1,
    borderColor: PrimaryColour.ActiveBlue,
  },
  selected: { borderColor: PrimaryColour.Midnight, backgroundColor: PrimaryColour.Midnight },
  space: { marginRight: 5 },
});
