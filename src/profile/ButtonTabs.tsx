import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/** A row of short choices, such as units, of which one holds. */
export const ButtonTabs = ({ children }: { children: ReactNode }) => (
  <View role="radiogroup" style={styles.row}>
    {children}
  </View>
);

type ButtonTabProps = {
  buttonText: string;
  isActive?: boolean;
  /** Gets the text as it was given, whatever its label looks like. */
  onPress: (buttonText: string) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the label of the one that holds. */
  textStyle?: StyleProp<TextStyle>;
};

export const ButtonTab = ({
  buttonText,
  isActive = false,
  onPress,
  disabled,
  style,
  textStyle,
}: ButtonTabProps) => (
  <Touchable
    role="radio"
    aria-checked={isActive}
    disabled={disabled}
    onPress={() => onPress(buttonText)}
    style={[styles.tab, style]}
  >
    <AppText
      text={buttonText}
      uppercase
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      color={isActive ? PrimaryColour.ActiveBlue : GraysColour.OriginalGray}
      style={isActive && textStyle}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tab: { paddingHorizontal: SPACING.Xxs, paddingVertical: SPACING.Xxxs },
});
