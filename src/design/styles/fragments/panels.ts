/*
 * Boxes, overlays, corner badges and panels of single features are built here from the small
 * pieces in parts, with theme or pallette colours on top. Several entries spread a piece and then
 * override one property of it, so the order of keys matters. Most sizes are fixed numbers; those
 * from em or DeviceWidth are computed once, at load. The result is a plain lookup of styles
 * without any logic, apart from one choice by platform.
 */
import { DeviceWidth, isAndroid } from '@/constants/appConstants';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import { pallette } from '../pallette';
import {
  atBottom,
  border,
  centred,
  centredRow,
  circle,
  darkGrey,
  fill,
  lineAbove,
  lineBelow,
  pill,
  shadow,
  square,
} from '../parts';
import type { StyleFragment } from '../StyleFragment';

/**
 * The transparency sits in the colour, not in an opacity property, so text and icons inside the
 * overlay stay fully opaque. mealOverlay and nextUpWorkoutOverlay are this very object, not
 * copies: a change for one shows in both.
 */
const blueVeil = { ...fill, backgroundColor: 'rgba(66,173,213,0.5)' };
/**
 * Spread into nutritionCaloriePanel ahead of borderLeftWidth: 0, which takes the line away on the
 * left. Two such panels of 50% side by side then show one line between them instead of two.
 */
const lighterGrayLine = border(GraysColour.LighterGray);

/**
 * Badges come in pairs: the container sits flush in a corner, and its icon is 15 in from the same
 * corner, so both numbers must suit each other. bottomActionsContainer floats over the page, and
 * bottomActionsScrollviewPadding lets the last row scroll clear of it. Where centredRow is
 * followed by justifyContent, the later key decides how the row is spread. quarterWidthPanelImage
 * has a side of 0.3 of the screen, 112.5 on a width of 375. The top of chooseProgramPanelSeparator
 * is minus half of its 60, which lifts it across the upper edge of its parent.
 */
export const panels = {
  panelDefault: border(pallette.panelGreyDarker),
  panelBlue: border(pallette.brandBlue),
  panelNavy: { backgroundColor: pallette.brandNavy },
  panelGrey: { backgroundColor: pallette.panelGrey },
  panelWhiteShadow: { backgroundColor: pallette.white, ...shadow(pallette.black, 0, 0.1, 10) },
  panelSquare: square(100),
  panelImage: { ...square(150), overflow: 'hidden' },
  panelImageWide: { width: '100%', height: 150 },
  panelImageWideContainer: { width: '100%', overflow: 'hidden' },
  quarterWidthPanelImage: square(0.3 * DeviceWidth),
  mediumPanel: { width: 125, height: 105 },
  mediumWidth: { width: 125 },
  screenPanelMargin: { marginHorizontal: 20, marginBottom: 20 },

  mealOverlay: blueVeil,
  nextUpWorkoutOverlay: blueVeil,
  bottomActionsContainer: { ...atBottom, width: DeviceWidth, paddingTop: 10, paddingBottom: 20 },
  bottomActionsContainerInner: { ...centredRow, justifyContent: 'space-between' },
  bottomActionsScrollviewPadding: { paddingBottom: 80 },
  fadeoutContainer: { bottom: 60, width: DeviceWidth },
  imagePickerSelect: {
    ...atBottom,
    width: DeviceWidth,
    height: 200,
    justifyContent: 'flex-end',
    backgroundColor: 'transparent',
  },
  offlineLandingMessage: { marginTop: isAndroid ? 40 : 20, marginHorizontal: 20 },
  offlineLandingButtonContainer: { marginHorizontal: 40 },

  completeContainer: { position: 'absolute', top: 0, left: 0 },
  completeContainerBottomLeft: { position: 'absolute', bottom: 0, left: 0 },
  completeIcon: { position: 'absolute', top: 15, left: 15 },
  completeIconBottomLeft: { position: 'absolute', bottom: 15, left: 15 },
  completeIconSmall: { position: 'absolute', top: 7, left: 7 },
  newTextBanner: { position: 'absolute', top: 5, left: 10, zIndex: 2 },
  notesLink: { position: 'absolute', top: 10, right: 10, textAlign: 'right' },

  workoutList: { paddingHorizontal: 10 },
  newPBCardContainer: {
    ...centredRow,
    padding: 10,
    borderRadius: 8,
    backgroundColor: PrimaryColour.WarmYellow,
  },
  limitedTimeView: { borderRadius: 5, padding: 5, ...shadow(darkGrey, 4, 0.3), elevation: 2 },
  labelMidnight: {
    ...pill,
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 10,
    backgroundColor: PrimaryColour.Midnight,
  },
  chooseProgramPanelSeparator: {
    ...circle(60),
    position: 'absolute',
    top: -30,
    alignSelf: 'center',
    backgroundColor: PrimaryColour.White,
    overflow: 'hidden',
  },
  chooseUserProgramPanelContent: { height: '80%' },
  challengeDetailCircleSmall: {
    ...circle(56),
    backgroundColor: PrimaryColour.Midnight,
    opacity: 0.8,
    ...centred,
  },
  referralCta: {
    height: 72,
    marginVertical: 10,
    borderRadius: 12,
    backgroundColor: PrimaryColour.ActiveBlue,
  },
  noFavouritePostsPanel: {
    ...centredRow,
    marginHorizontal: em(2),
    paddingVertical: em(1),
    borderRadius: 8,
    backgroundColor: GraysColour.BleakGray,
  },
  compactVerticalTopPicksContainer: {
    paddingVertical: 30,
    paddingHorizontal: 20,
    backgroundColor: GraysColour.BleakGray,
    ...lineAbove(GraysColour.LighterGray),
    ...lineBelow(GraysColour.LighterGray),
  },
  nutritionCaloriePanel: {
    width: '50%',
    alignItems: 'center',
    paddingVertical: 16,
    ...lighterGrayLine,
    borderLeftWidth: 0,
  },
  nutritionPickerItemsSmall: {
    ...centredRow,
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 10,
    borderRadius: 5,
    ...border(GraysColour.Gray),
    backgroundColor: PrimaryColour.White,
  },
} satisfies StyleFragment;
