import { StyleSheet } from 'react-native';
import { PRIMARY_THEME } from '@/design/theme';
import { BUTTON_SIZE, BUTTON_TYPE } from './buttonNames';

const { Primary, Grays } = PRIMARY_THEME.COLOUR;

export const buttonStyles = StyleSheet.create({
  rounded: { borderRadius: 360 },
  common: { paddingHorizontal: 40 },
  narrow: { paddingHorizontal: 15 },
  bordered: { borderWidth: 1, overflow: 'hidden' },
  primary: { backgroundColor: Primary.ActiveBlue },
  secondary: { backgroundColor: Primary.FireOrange },
  tertiary: {
    backgroundColor: 'transparent',
    borderStyle: 'solid',
    borderWidth: 2,
    borderColor: Primary.ActiveBlue,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: Grays.LighterGray, borderWidth: 0 },
  small: { height: 26 },
  medium: { height: 36 },
  large: { height: 48 },
  smallSquare: { width: 24, height: 24 },
  mediumSquare: { width: 36, height: 36 },
  largeSquare: { width: 44, height: 44 },
  displayCenter: { display: 'flex', alignItems: 'center', justifyContent: 'center' },
  flexRow: { flexDirection: 'row', flex: 1 },
  alignCenter: { alignItems: 'center' },
});

export function getStylesForButtonType(type?: BUTTON_TYPE) {
  if (type === BUTTON_TYPE.Secondary) return buttonStyles.secondary;
  if (type === BUTTON_TYPE.Tertiary) return buttonStyles.tertiary;
  return buttonStyles.primary;
}

export function getStylesForButtonSize(size?: BUTTON_SIZE, square = false) {
  if (size === BUTTON_SIZE.Small) return square ? buttonStyles.smallSquare : buttonStyles.small;
  if (size === BUTTON_SIZE.Large) return square ? buttonStyles.largeSquare : buttonStyles.large;
  return square ? buttonStyles.mediumSquare : buttonStyles.medium;
}

export const getButtonTypeTextColor = (type?: BUTTON_TYPE, disabled?: boolean) =>
  type === BUTTON_TYPE.Tertiary && !disabled ? Primary.ActiveBlue : Primary.White;
