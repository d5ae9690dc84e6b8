/*
 * Tab bars, their labels, the line that marks the chosen tab and the round page markers share a
 * few small bases, which the entries spread and extend. Bars that are narrower than the screen
 * take two thirds of it, 250 on a width of 375. forumIndicatorStyle fits a bar of two equal tabs:
 * on 375 it starts at 18.75 and is 150 wide, which leaves 18.75 on each side within a half of
 * 187.5.
 */
import { DeviceWidth } from '@/constants/appConstants';
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import { pallette } from '../pallette';
import { bold, border, centred, circle, lineBelow, semiBold, topCorners } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Takes away the shadow on both platforms, shadowOpacity for iOS and elevation for Android. It is
 * spread last in each bar that uses it, so nothing in the same style can bring the shadow back.
 */
const flat = { shadowOpacity: 0, elevation: 0 };
/**
 * The two users differ only in how far below their container they place the line, 35 or 46, so
 * those offsets depend on the height of the bar around them. indicatorStyle has the same height
 * but another colour and stands alone.
 */
const indicator = { height: 2, backgroundColor: pallette.brandBlue };
/**
 * Size and centring common to the paging controllers, so a marker keeps its place in the row when
 * it changes from one state to the other. The circuit round styles have sizes of their own, 26 and
 * 30.
 */
const marker = { ...circle(32), ...centred };

/** Tabs, the line below the chosen one, and the markers of pages. */
export const tabs = {
  tabNav: { flexDirection: 'row', paddingHorizontal: 20, paddingTop: 20 },
  tabNavItem: { flex: 1, alignItems: 'center', paddingBottom: 10 },
  tabActive: lineBelow(pallette.brandBlue, 2),
  tabFirst: { marginLeft: 0 },
  tabLast: { marginRight: 0 },
  tabLarge: { height: 60 },
  contentTab: { ...semiBold, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  contentTabMedium: { ...bold, fontSize: em(1.5) },
  contentTabTextSmall: { ...semiBold, fontSize: 18, letterSpacing: 1 },
  tabTextSmall: { ...semiBold, color: pallette.brandNavy },
  tabTextLarge: { ...bold, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  tabTextActive: { ...bold, color: pallette.brandNavy },
  exploreTabText: { ...bold, fontSize: em(1.4) },
  exploreSearchCancelButton: { justifyContent: 'center', paddingLeft: 10 },

  tabPrimary: { backgroundColor: pallette.white, borderWidth: 0, ...flat },
  tabBar: { backgroundColor: pallette.brandBlue },
  tabBarTransparent: { backgroundColor: 'transparent', ...flat },
  tabBarLarge: { height: 60, backgroundColor: pallette.white, ...flat },
  tabBarCenter: { width: DeviceWidth / 1.5, alignSelf: 'center', ...flat },
  exploreTabBar: { width: DeviceWidth / 1.5, alignSelf: 'flex-start', ...flat },

  tabIndicator: { ...indicator, bottom: -35 },
  wrkGrpTabIndicator: { ...indicator, bottom: -46 },
  indicatorStyle: { height: 2, backgroundColor: PrimaryColour.ActiveBlue },
  forumIndicatorStyle: {
    left: 0.05 * DeviceWidth,
    width: 0.4 * DeviceWidth,
    height: 4,
    ...topCorners(0.2 * DeviceWidth),
    backgroundColor: PrimaryColour.ActiveBlue,
  },
  dashboardTabSeparator: { height: 4, marginTop: 5, marginHorizontal: 15, ...topCorners(5) },
  dashboardTabSeparatorActivated: { backgroundColor: PrimaryColour.ActiveBlue },

  pagingControllerCurrent: { ...marker, ...border(SecondaryColour.Turquoise) },
  pagingControllerNotCurrent: { ...marker, ...border(pallette.panelGreyDarker) },
  pagingControllerFilled: {
    ...marker,
    borderColor: GraysColour.OriginalGray,
    backgroundColor: PrimaryColour.White,
  },
  pagingControllerFilledActive: { ...marker, backgroundColor: SecondaryColour.Turquoise },
  pagingControllerFilledText: { ...semiBold, fontSize: 12 },
  circuitRoundIndicatorView: {
    ...circle(26),
    backgroundColor: SecondaryColour.Turquoise,
    ...centred,
  },
  circuitRoundPagingControllerCurrent: {
    ...circle(30),
    backgroundColor: SecondaryColour.Turquoise,
    ...centred,
  },
  paginationDotStyle: { backgroundColor: pallette.brandTaupeGrey },
} satisfies StyleFragment;
