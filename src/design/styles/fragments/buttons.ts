/*
 * Sets the size, shape and colour of buttons, their labels and their tabs. The constants above the
 * exported object hold what several buttons share, and entries spread them in beside their own
 * values; where two parts of an entry set the same key, the later one wins. Some entries are full
 * looks, while others, such as buttonBlue or buttonShort, set a value or two and must come after a
 * base style in a style array to override it.
 */
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import { pallette } from '../pallette';
import { border, centred, centredRow, lineRight, pill, shadow } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Names no fill itself: buttonBlue can add one, and buttonWhiteHollow puts a white border of 2
 * around the same shape.
 */
const primary = { height: 40, borderRadius: 8, paddingHorizontal: 10, ...centred };
/**
 * Without `as const` the value would widen to string, too loose for a style type that lists the
 * permitted words.
 */
const middle = { justifyContent: 'center' } as const;
/**
 * buttonSecondaryDashed sets borderStyle after spreading this, so 'dashed' holds whatever the
 * border helper returns.
 */
const outlined = { ...middle, ...border(pallette.brandBlue), backgroundColor: pallette.white };
/**
 * The two users spread a shadow after this, differing only in strength, 0.2 against 0.1.
 */
const tile = {
  height: 60,
  borderRadius: 10,
  padding: 10,
  marginBottom: 10,
  backgroundColor: pallette.white,
  elevation: 5,
};
/**
 * Shared by both sign-in buttons so that they keep one shape; each adds its own background.
 */
const signIn = { ...pill, ...centred, paddingVertical: SPACING.Xxs };
/**
 * As high as buttonTabContainer, so change both 30s together.
 */
const tab = { height: 30, ...middle, ...lineRight(pallette.brandBlue) };

/**
 * A radius of half the height gives fully round ends: 30 and 15, 36 and 18, 50 and 25. Change the
 * two together.
 */
export const buttons = {
  button: { height: styleVariables.buttonHeight, ...centred },
  buttonWithIcon: { ...centredRow, justifyContent: 'center' },
  buttonText: { backgroundColor: 'transparent', color: pallette.white },
  buttonIcon: { fontSize: em(1), color: pallette.white, marginRight: 10, padding: 10 },
  buttonIconLeft: { marginRight: styleVariables.gutterBase / 2 },
  buttonIconRight: { marginLeft: styleVariables.gutterBase / 2, marginRight: 0 },
  buttonGroup: {
    height: styleVariables.buttonHeight,
    borderRadius: 5,
    backgroundColor: pallette.primary,
    ...centred,
  },
  buttonGroupLeft: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  buttonGroupRight: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },

  buttonPrimary: primary,
  buttonWhiteHollow: { ...primary, ...border(pallette.white, 2) },
  buttonBlue: { backgroundColor: pallette.brandBlue },
  primaryBtnLarge: {
    height: 44,
    ...pill,
    backgroundColor: PrimaryColour.ActiveBlue,
    overflow: 'hidden',
  },
  buttonSecondary: { height: 40, borderRadius: 8, paddingHorizontal: 7, ...outlined },
  buttonSecondaryActive: { borderWidth: 0, backgroundColor: 'transparent' },
  buttonSecondaryDashed: {
    height: 40,
    borderRadius: 17,
    padding: 7,
    ...outlined,
    borderStyle: 'dashed',
  },
  buttonSecondaryWhite: border(pallette.white),
  buttonSecondaryGrey: { backgroundColor: pallette.brandGreyLightest },
  buttonDanger: {
    height: 33,
    borderRadius: 17,
    paddingHorizontal: 7,
    ...middle,
    ...border(pallette.secondary),
    backgroundColor: pallette.white,
  },
  buttonAdd: { height: 38, borderRadius: 19, paddingHorizontal: 10, ...border(pallette.brandBlue) },
  googleButton: {
    ...signIn,
    ...border(GraysColour.LighterGray),
    backgroundColor: PrimaryColour.White,
  },
  appleButton: { ...signIn, backgroundColor: PrimaryColour.Black },

  buttonShort: { height: 30, paddingHorizontal: 10 },
  buttonRound: {
    height: 30,
    borderRadius: 15,
    paddingHorizontal: 10,
    overflow: 'hidden',
    ...middle,
  },
  buttonMediumRound: { height: 36, borderRadius: 18 },
  buttonLarge: { height: 50, borderRadius: 25 },
  buttonXLarge: { height: 54 },
  heightSmall: { height: 33 },
  buttonHeightRegular: { height: 50 },
  buttonHeightLarge: { height: 65 },
  smallButton: { width: 130 },
  mediumSmallButton: { width: 175 },
  mediumButton: { width: 220 },
  roundEdges: { borderRadius: 15 },

  buttonWhiteCard: { ...tile, ...shadow(pallette.brandNavy, 4, 0.2) },
  verticalTileButtonGradientContent: { ...tile, ...shadow(pallette.brandNavy, 4, 0.1) },
  verticalTileButton: { marginBottom: 10 },
  verticalTileButtonContent: { ...centredRow, justifyContent: 'space-between' },

  buttonTabContainer: {
    height: 30,
    flexDirection: 'row',
    borderRadius: 4,
    ...border(pallette.brandBlue),
  },
  buttonTab: { ...tab, paddingHorizontal: 30 },
  buttonTabSmall: { ...tab, paddingHorizontal: 15 },
} satisfies StyleFragment;
