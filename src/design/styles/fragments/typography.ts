/*
 * Headings, paragraphs, small print and alignment get their styles here, with sizes from
 * styleVariables and faces from parts. React Native reads lineHeight as a length, not as a factor
 * of the font size, so paragraph passes 1.7 through em; a bare 1.7 would press the lines together.
 * sup pairs a font of em(0.65) with a line of em(1). textBottom has an effect on Android only.
 * textFaint and textMuted fade whatever colour the text has, while textLight and textLightest set
 * one.
 */
import { em } from '@/helpers/em';
import { colour } from '../colour';
import { pallette } from '../pallette';
import { bold, regular, semiBold } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Base of legalText and errorText, which add the colour. legalTextSmall needs a smaller size and
 * so starts from regular.
 */
const small = { ...regular, fontSize: styleVariables.fontSizeSmall };
/**
 * The three muted paragraphs add their size to this. It sets no size itself, so a new user of it
 * has to bring one.
 */
const muted = { ...regular, color: pallette.brandNavyLight };

/** Headings and running text. */
export const typography = {
  h1: { fontSize: styleVariables.fontSizeH1 },
  h2: { fontSize: styleVariables.fontSizeH2, marginBottom: 5 },
  h3: { fontSize: styleVariables.fontSizeH3, marginBottom: 5 },
  h4: { fontSize: styleVariables.fontSizeH4, marginBottom: 5 },
  onboardingH1: { ...bold, fontSize: styleVariables.fontSizeH1, color: pallette.brandNavy },
  onboardingBannerText: {
    ...semiBold,
    fontSize: styleVariables.fontSizeXL,
    color: pallette.white,
    textAlign: 'center',
  },
  fontSizeHeading: { fontSize: styleVariables.fontSizeLarger },
  fontSizeSubHeading: { fontSize: styleVariables.fontSizeLarge },
  fontSizeSmall: { fontSize: styleVariables.fontSizeSmall },

  p: { ...regular, fontSize: styleVariables.fontSizeBase, marginBottom: 10 },
  paragraph: { ...regular, fontSize: styleVariables.fontSizeParagraph, lineHeight: em(1.7) },
  paragraphMuted: { ...muted, fontSize: styleVariables.fontSizeParagraph },
  paragraphMutedSmall: { ...muted, fontSize: styleVariables.fontSizeSmall },
  paragraphMutedItallic: {
    ...muted,
    fontSize: styleVariables.fontSizeParagraph,
    fontStyle: 'italic',
  },
  legalText: { ...small, color: pallette.brandNavyLight, textAlign: 'center' },
  legalTextSmall: {
    ...regular,
    fontSize: styleVariables.fontSizeSmaller,
    color: pallette.brandNavyLight,
    textAlign: 'center',
  },
  trainerTextRegular: { ...regular, color: pallette.brandNavy },
  errorText: { ...small, color: pallette.secondary },
  anchor: { color: pallette.brandNavy, textDecorationLine: 'underline' },
  sup: { fontSize: em(0.65), lineHeight: em(1) },
  icon: { fontSize: em(2) },

  textLeft: { textAlign: 'left' },
  textCenter: { textAlign: 'center' },
  textRight: { textAlign: 'right' },
  textBottom: { textAlignVertical: 'bottom' },
  textLight: { color: colour.textLight },
  textLightest: { color: colour.textLightest },
  textFaint: { opacity: 0.5 },
  textMuted: { opacity: 0.75 },
} satisfies StyleFragment;
