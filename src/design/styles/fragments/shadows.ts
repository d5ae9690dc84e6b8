/*
 * Ready-made shadows by colour and strength, each a complete style for one view.
 */
import { pallette } from '../pallette';
import { darkGrey, shadow } from '../parts';
import type { StyleFragment } from '../StyleFragment';

/**
 * noShadow clears both shadowOpacity and elevation, because iOS draws from the first and Android
 * from the second; it must come after the shadow it cancels.
 */
export const shadows = {
  shadowBase: shadow(pallette.brandNavy, 4, 0.1),
  shadowBlue: shadow(pallette.brandBlue, 6, 0.2),
  shadowBlueLarge: shadow(pallette.brandBlue, 6, 0.3),
  shadowBlueLight: shadow(pallette.brandBlue, 4, 0.1),
  shadowBlueLightTop: shadow(pallette.brandBlue, -2, 0.1),
  shadowBlueDark: shadow(pallette.brandNavy, 4, 0.1),
  shadowBlackDark: { ...shadow(darkGrey, 4, 0.3), elevation: 4 },
  shadowSecondaryGrey: shadow(darkGrey, 6, 0.2),
  noShadow: { shadowOpacity: 0, elevation: 0 },
  cardAndroid: { elevation: 10 },
  cardAndroidLight: { elevation: 5 },
} satisfies StyleFragment;
