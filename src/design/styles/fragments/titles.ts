import { pallette } from '../pallette';
import { bold, regular, semiBold } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/** Texts with a place of their own: titles, captions, articles, timers. */
export const titles = {
  heroTitle: { ...bold, fontSize: styleVariables.fontSizeXXL },
  brandTitle: { ...bold, fontSize: styleVariables.fontSizeXL, color: pallette.brandBlue },
  largeTitle: {
    ...bold,
    fontSize: styleVariables.fontSizeH1,
    color: pallette.brandNavy,
    marginBottom: 10,
  },
  extraLargeTitle: { ...bold, fontSize: 150 },
  sectionTitle: {
    ...bold,
    fontSize: styleVariables.fontSizeLarger,
    color: pallette.brandNavyLight,
  },
  sectionTitleSmall: { fontSize: styleVariables.fontSizeBase, color: pallette.brandNavyLight },
  workoutSectionTitle: { ...bold, fontSize: styleVariables.fontSizeXL, color: pallette.brandNavy },
  workoutHeaders: { ...bold, fontSize: styleVariables.fontSizeLarger, color: pallette.brandNavy },
  cardTitle: {
    fontSize: styleVariables.fontSizeBase,
    color: pallette.brandNavyLight,
    marginTop: 3,
  },
  cardTitleLarge: { ...bold, fontSize: styleVariables.fontSizeLarge },
  iconHeader: { fontSize: styleVariables.fontSizeXXL, textAlign: 'center' },

  articleContent: { ...regular, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  articleParagraph: { lineHeight: 18, marginBottom: 15 },
  largeParagraphText: {
    ...regular,
    fontSize: styleVariables.fontSizeLarge,
    color: pallette.brandNavyLight,
  },
  cmsBaseFontStyle: { ...regular, fontSize: 12 },
  textLightSmall: { fontSize: styleVariables.fontSizeMedium, color: pallette.brandGreyLight },
  textMediumSmall: {
    fontSize: styleVariables.fontSizeMedium,
    color: pallette.brandNavyOpacityMedium,
  },
  textConsent: { fontSize: 12, color: pallette.brandGreyLight },
  newTextBannerStyle: { fontSize: styleVariables.fontSizeSmaller, color: pallette.brandGrey },

  countdownTitle: { ...bold, fontSize: 75 },
  benchmarkTime: { fontSize: 64 },
  timerButtonText: { ...semiBold, fontSize: styleVariables.fontSizeLarge, textAlign: 'center' },
  timerComplete: { color: pallette.brandGreen },
} satisfies StyleFragment;
