import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { AppText, type FONT_SIZE, type WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { MarkProps } from './marks';

/** How a screen can change the look of the buttons for Google and Apple. */
export type FederatedButtonLook = Omit<TouchableProps, 'onPress' | 'children' | 'style'> & {
  fontSize?: FONT_SIZE;
  weight?: WEIGHT;
  textColor?: string;
  iconWidth?: number;
  iconHeight?: number;
  uppercase?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type FederatedButtonProps = FederatedButtonLook & {
  label: string;
  mark: ComponentType<MarkProps>;
  textColor: string;
  onPress: () => void;
};

/** A pill that leads to the sign-in page of another company. */
export const FederatedButton = ({
  label,
  mark: Mark,
  fontSize = 'M',
  weight = 'SemiBold',
  textColor,
  iconWidth = 20,
  iconHeight = 20,
  uppercase = true,
  style,
  textStyle,
  ...props
}: FederatedButtonProps) => (
  <Touchable {...props} style={[styles.pill, props.disabled && styles.disabled, style]}>
    <Mark width={iconWidth} height={iconHeight} fill={textColor} />
    <AppText
      text={label}
      fontSize={fontSize}
      weight={weight}
      letterSpacing="Low"
      color={textColor}
      uppercase={uppercase}
      style={textStyle}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxxs,
    height: 48,
    paddingHorizontal: SPACING.Xs,
    borderRadius: 24,
  },
  disabled: { opacity: 0.5 },
});
