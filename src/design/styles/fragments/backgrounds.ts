/*
 * Holds the background colours by name, together with background and border styles generated from
 * the theme's colour groups. The handwritten entries pick single colours from the theme, the
 * palette or literal values. `themeStyles` walks a whole group instead and makes two styles per
 * colour, so a colour added to or renamed in the theme changes the names available here without an
 * edit.
 */
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import type { StyleFragment } from '../StyleFragment';

/**
 * `Object.fromEntries` forgets which keys it was given, so this type spells them out again for the
 * cast in `themeStyles`. The group "Primary" with the colour "White" gives
 * `backgroundPrimaryWhite` and `borderPrimaryWhite`. The names built there must keep to these two
 * patterns, since the cast hides any difference from the compiler.
 */
type ThemeStyles<Group extends string, Colour extends string> = Record<
  `background${Group}${Colour}`,
  { backgroundColor: string }
> &
  Record<`border${Group}${Colour}`, { borderColor: string }>;

/** `backgroundPrimaryWhite`, `borderPrimaryWhite` and so on, for each colour of a group. */
const themeStyles = <Group extends string, Colour extends string>(
  group: Group,
  colours: Record<Colour, string>,
) =>
  Object.fromEntries(
    Object.entries<string>(colours).flatMap(([name, colour]) => [
      [`background${group}${name}`, { backgroundColor: colour }],
      [`border${group}${name}`, { borderColor: colour }],
    ]),
  ) as ThemeStyles<Group, Colour>;

/**
 * The generated groups are spread last, so one of their names would replace an equal handwritten
 * one. `satisfies` checks the values but keeps the exact keys for those who use them.
 */
export const backgrounds = {
  whiteBackground: { backgroundColor: pallette.white },
  blueBackground: { backgroundColor: PrimaryColour.ActiveBlue },
  midnightBackground: { backgroundColor: PrimaryColour.Midnight },
  iceBlueBackground: { backgroundColor: PrimaryColour.IceBlue },
  secondaryDarkBlueBackground: { backgroundColor: SecondaryColour.DarkBlue },
  nightDarkBackground: { backgroundColor: SecondaryColour.NightDark },
  greyBackground: { backgroundColor: GraysColour.OriginalGray },
  lighterGrayBackground: { backgroundColor: GraysColour.LighterGray },
  bleakGrayBackground: { backgroundColor: GraysColour.BleakGray },
  darkBackground: { backgroundColor: pallette.text },
  navyBackground: { backgroundColor: pallette.brandNavy },
  lightBlueBackground: { backgroundColor: pallette.brandBlueLight },
  brandGreenBackground: { backgroundColor: pallette.brandGreen },
  bgSecondaryGrey: { backgroundColor: pallette.brandGreySecondary },
  bgBrandGreyLight: { backgroundColor: pallette.brandGreyLight },
  bgGreyLightest: { backgroundColor: pallette.brandGreyLightest },
  transparentBg: { backgroundColor: 'transparent' },
  lightOpacityBg: { backgroundColor: 'rgba(255,255,255,0.5)' },
  darkBackdrop: { backgroundColor: 'rgba(0,0,0,0.45)' },
  backdrop: { backgroundColor: 'rgba(0,0,0,0.5)' },

  ...themeStyles('Primary', PrimaryColour),
  ...themeStyles('Secondary', SecondaryColour),
  ...themeStyles('Grays', GraysColour),
} satisfies StyleFragment;
