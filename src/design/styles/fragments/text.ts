/*
 * Text styles are split into small pieces, a face, a size, a colour or a spacing, which a
 * component combines in a style array where the later entry wins. Several names share one value:
 * text, thin, textThin and medium are all the same regular object, and extraBold is bold. The
 * headings here set just the face, while typography.ts has h1 to h4 with size and margin; spread
 * into one object, the later h1 would replace the earlier one whole, not merge with it. underline
 * and strikeThrough set the same property, so together only the later shows.
 */
import { GraysColour, SecondaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import { bold, regular, semiBold } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Base of the two link styles, which differ in colour: linkStyle colours the text,
 * linkStyleUnderline the line. React Native applies textDecorationStyle and textDecorationColor on
 * iOS only. Without "as const", 'underline' would widen to string and no longer match the values
 * the property allows.
 */
const underlined = { ...semiBold, textDecorationLine: 'underline' } as const;

/** Face, size and colour of a text; each weight is a face of its own. */
export const text = {
  text: regular,
  thin: regular,
  textThin: regular,
  medium: regular,
  semiBold,
  bold,
  extraBold: bold,
  largeBold: { ...bold, fontSize: styleVariables.fontSizeLarge },
  h1: bold,
  h2: bold,
  h3: semiBold,
  h4: semiBold,

  textSmallest: { fontSize: styleVariables.fontSizeSmaller },
  textSmaller: { fontSize: styleVariables.fontSizeSmaller },
  textSmall: { fontSize: styleVariables.fontSizeSmall },
  textMedium: { fontSize: styleVariables.fontSizeMedium },
  forumPostFontSize: { fontSize: styleVariables.fontSizeMedium },
  textBase: { fontSize: styleVariables.fontSizeBase },
  textBaseSmall: { fontSize: styleVariables.fontSizeBaseSmall },
  textXLarge: { fontSize: styleVariables.fontSizeLarge },
  textLarger: { fontSize: styleVariables.fontSizeLarger },
  textXL: { fontSize: styleVariables.fontSizeXL },
  textXXL: { fontSize: styleVariables.fontSizeXXL },
  textXXXL: { fontSize: styleVariables.fontSizeXXXL },
  textXXXXL: { fontSize: styleVariables.fontSizeXXXXL },

  textNavy: { color: pallette.brandNavy },
  textDark: { color: pallette.brandNavy },
  textNavyLight: { color: pallette.brandNavyLight },
  textBlue: { color: pallette.brandBlue },
  textDanger: { color: pallette.secondary },
  dangerText: { color: pallette.secondary },
  textWhite: { color: pallette.white },
  textGrey: { color: pallette.brandGrey },
  textDimGrey: { color: GraysColour.OriginalGray },
  textGreyLight: { color: pallette.brandGreyLight },
  textNutrition: { color: pallette.text },
  textGold: { color: pallette.brandGold },
  textGreen: { color: pallette.brandGreen },
  centeredGrey: { color: pallette.brandGrey, textAlign: 'center' },

  lineHeightRegular: { lineHeight: 18 },
  mediumLineHeight: { lineHeight: 23 },
  largeLineHeight: { lineHeight: 30 },
  letterSpacingRegular: { letterSpacing: 1.25 },
  letterSpacingLarge: { letterSpacing: 8 },
  buttonText: { letterSpacing: 0.5 },
  // The serif line lies over the lines above and below it.
  overlappingBetterTimes: { marginVertical: -20 },

  underline: { textDecorationLine: 'underline' },
  strikeThrough: { textDecorationLine: 'line-through' },
  strikeText: { textDecorationLine: 'line-through', color: pallette.brandGrey },
  linkStyle: { ...underlined, color: SecondaryColour.DarkBlue },
  linkStyleUnderline: {
    ...underlined,
    textDecorationStyle: 'solid',
    textDecorationColor: '#fff',
  },
} satisfies StyleFragment;
