/*
 * Names the text sizes of the older screens and maps them to the font sizes of the shared style
 * variables.
 */
import type { ValueOf } from '@/constants/valueOf';
import { styleVariables } from '@/design/styles';

export const Size = {
  XS: 'x-small',
  S: 'small',
  M: 'medium',
  L: 'large',
  XL: 'x-large',
  XXL: 'xx-large',
  XXXL: 'xxx-large',
} as const;
export type Size = ValueOf<typeof Size>;

/**
 * The names are shifted: Size.M reads `fontSizeLarge` and Size.L reads `fontSizeLarger`.
 */
export const FONT_SIZES: Record<Size, number> = {
  [Size.XS]: styleVariables.fontSizeSmall,
  [Size.S]: styleVariables.fontSizeBaseSmall,
  [Size.M]: styleVariables.fontSizeLarge,
  [Size.L]: styleVariables.fontSizeLarger,
  [Size.XL]: styleVariables.fontSizeXL,
  [Size.XXL]: styleVariables.fontSizeXXL,
  [Size.XXXL]: styleVariables.fontSizeXXXL,
};
