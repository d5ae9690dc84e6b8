/*
 * Styles text fields, dropdowns, date fields and the inputs of forum posts. Two shared constants
 * carry the common look, a line below and a height that grows, and the rest are full fields or
 * overrides to place after textInput. The padding of focusedTruncatedInput is chosen once at load
 * by platform: 0 above and 6 at the sides on Android, 5 and 10 elsewhere.
 */
import { isAndroid } from '@/constants/appConstants';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import { border, centred, centredRow, lineBelow, regular, shadow, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Used by the icon and the separator of the date field as well, at the same height of 44, so that
 * one line runs under the whole row. To drop the line, set borderBottomWidth to 0 as noInputBorder
 * does: React Native lets the width of a single side win over borderWidth, so a borderWidth of 0
 * alone is not enough.
 */
const underline = lineBelow(pallette.brandGreySecondary);
/**
 * The 'auto' is needed to undo the fixed height of 44 when this follows textInput; with minHeight
 * alone the field would stay at 44. The minimum keeps an empty field as tall as a plain one.
 */
const growing = { height: 'auto', minHeight: 44 } as const;

/** The fields of the app: a line below instead of a box, where nothing else is said. */
export const inputs = {
  textInput: {
    ...regular,
    height: 44,
    borderRadius: 0,
    ...underline,
    backgroundColor: 'transparent',
    color: pallette.brandNavy,
    letterSpacing: 1.25,
  },
  divider: underline,
  whiteDivider: lineBelow(pallette.white),
  noInputBorder: { borderWidth: 0, borderBottomWidth: 0 },
  textInputUnderlined: { height: 24, ...underline },
  textInputRounded: {
    height: 48,
    borderRadius: 24,
    paddingLeft: 10,
    backgroundColor: pallette.panelGrey,
    color: pallette.brandGrey,
  },
  raisedTextInput: {
    borderRadius: 25,
    borderBottomWidth: 0,
    paddingLeft: 40,
    paddingRight: 45,
    elevation: 5,
  },
  autoGrowingTextInput: growing,
  autoHeightInputSmall: { ...growing, paddingTop: 12 },
  smallInputText: { width: 52, paddingLeft: 0, textAlign: 'center' },
  overlayInput: {
    fontSize: 24,
    paddingLeft: 20,
    borderTopWidth: 0,
    borderBottomWidth: 0,
    backgroundColor: 'transparent',
  },
  inputAppend: {
    ...square(44),
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: pallette.brandBlue,
    ...centred,
  },
  inputWeightUnitLabel: { position: 'absolute', right: -60, bottom: 15 },

  nativeSelect: { borderRadius: 4, padding: 10, ...border(pallette.panelGrey) },
  dropdown: { ...centredRow, justifyContent: 'space-between', ...underline },
  dropdownText: { ...regular, color: pallette.brandNavy, paddingLeft: 5, paddingVertical: 10 },
  dropdownPlaceholder: { opacity: 0.3 },

  dobInput: { minWidth: 50, paddingLeft: 0, textAlign: 'center' },
  dobInputIcon: { height: 44, justifyContent: 'center', ...underline },
  dobInputSeparator: { height: 44, justifyContent: 'center', ...underline },
  dobInputSeparatorText: { color: pallette.textGrey },

  truncatedInput: {
    height: 140,
    borderRadius: 5,
    padding: 10,
    paddingBottom: 14,
    ...border(GraysColour.Gray),
  },
  focusedTruncatedInput: isAndroid
    ? { paddingTop: 0, paddingHorizontal: 6 }
    : { paddingTop: 5, paddingHorizontal: 10 },
  truncatedInputText: { fontSize: 16, color: PrimaryColour.Midnight },

  forumCommentInput: { ...growing, paddingTop: 15, ...border(GraysColour.LighterGray) },
  communityTitleTextInput: { fontSize: 16, color: PrimaryColour.Midnight, padding: 7 },
  communityContentTextInput: { height: 100, textAlignVertical: 'top' },
  communityDetailTextInput: {
    fontSize: styleVariables.fontSizeBase,
    color: PrimaryColour.Midnight,
  },

  benchmarkRepsCardInput: { fontSize: 75, paddingHorizontal: 0 },
  verificationInputCell: {
    flex: 1,
    maxWidth: 70,
    maxHeight: 70,
    marginHorizontal: 5,
    borderRadius: 8,
    backgroundColor: pallette.white,
    textAlign: 'center',
    ...shadow(pallette.black, 1, 0.22, 2.22),
    elevation: 5,
  },
} satisfies StyleFragment;
