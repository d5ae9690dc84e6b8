import { PixelRatio } from 'react-native';
import { em } from '@/helpers/em';
import { pallette } from './pallette';

/** Sizes of the older kit, in points. Those made with `em` shrink on narrow phones. */
export const styleVariables = {
  fontSizeSmallest: em(0.6),
  fontSizeSmaller: em(0.7),
  fontSizeSmall: em(0.85),
  fontSizeMedium: em(1),
  fontSizeBaseSmall: em(1.1),
  fontSizeBase: 14,
  fontSizeLarge: em(1.4),
  fontSizeLarger: em(1.6),
  fontSizeXL: em(1.8),
  fontSizeXXL: em(2.5),
  fontSizeXXXL: em(2.8),
  fontSizeXXXXL: em(3.5),
  fontSizeH1: em(2.286),
  fontSizeH2: 24,
  fontSizeH3: 18,
  fontSizeH4: 14,
  fontSizeLabel: em(0.9),
  fontSizeParagraph: em(1.2),
  fontSizeInputLarge: em(2),

  iconSmaller: 10,
  iconSmall: 20,
  iconMedium: 30,
  iconLarge: 40,
  iconXLarge: 50,

  buttonHeight: 55,
  baseNavHeight: 50,
  baseBottomNavHeight: 80,
  marginBaseVertical: 10,
  marginBaseHorizontal: 10,
  paddingBase: 10,
  gutterBase: 10,

  defaultBorderRadius: 8,
  borderRadiusDefault: 8,
  borderWidth: 1,
  inputBorderWidth: 1,
  /** Two physical pixels. */
  borderBottomWidth: 2 / PixelRatio.get(),

  disabledOpacity: 0.2,
  text: pallette.text,
  input: pallette.text,
  inputBorder: pallette.divider,
} as const;
