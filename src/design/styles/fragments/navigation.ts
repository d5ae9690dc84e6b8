/*
 * Bars and the space kept free for them are computed from the same two heights, so bar and page
 * move together when a height changes. The top bars lie over the page and take no room in its
 * layout; navBarTopPadding gives that room back. The bottom bar works alike, with bottomNavPadding
 * matching its height and the other bottom entries adding 10, 70 or 90 on top. A bar that reaches
 * under the status bar adds statusBarHeight as well, and content below it needs the same sum.
 */
import { statusBarHeight } from '@/platform/statusBarHeight';
import { pallette } from '../pallette';
import { atBottom, centred, circle, darkGrey, lineBelow, pill, shadow, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Read once here, then used for the bars and for the paddings alike. Writing a number in only one
 * of those places would let the page slide under its bar or leave a gap.
 */
const { baseNavHeight, baseBottomNavHeight } = styleVariables;
/**
 * Base of navContainer and workoutOverviewNavStyle. The second must spread it before its own
 * height, or the plain height would win. Height includes padding in React Native: with a bar of 50
 * and a status bar of 20, the view is 70 high, 20 go to paddingTop and 50 remain for the content.
 */
const topBar = {
  position: 'absolute',
  top: 0,
  width: '100%',
  height: baseNavHeight,
  paddingHorizontal: 20,
} as const;

/** The bars at the top and at the bottom, and the room they need. */
export const navigation = {
  mainNav: { height: baseNavHeight, justifyContent: 'center', marginBottom: 20 },
  navContainer: { ...topBar, backgroundColor: pallette.white },
  navContainerTransparent: { backgroundColor: 'transparent' },
  workoutOverviewNavStyle: {
    ...topBar,
    height: baseNavHeight + statusBarHeight,
    paddingTop: statusBarHeight,
    backgroundColor: 'transparent',
  },
  navBarTopPadding: { paddingTop: baseNavHeight },
  navTitle: { fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  navTitleMainHeight: { height: 40 },
  headerLeftRightWidth: { width: 75 },
  headerItemHeight: { height: 44 },
  barText: { fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },

  navIcon: { fontSize: styleVariables.fontSizeH2, color: pallette.brandNavy, marginTop: 10 },
  navIconContainer: { ...square(44), ...centred },
  navIconMedium: { width: 80, height: 44, ...centred },
  navIconWrapper: { ...square(36), ...centred },
  navbarIconLeft: {
    position: 'absolute',
    left: 0,
    zIndex: 999,
    width: 60,
    height: baseNavHeight,
    justifyContent: 'center',
  },
  // On a white page its shadow is its edge.
  circleBack: {
    ...pill,
    ...shadow(darkGrey, 1, 0.4),
    elevation: 4,
    padding: 5,
    backgroundColor: pallette.white,
  },
  restScreenChevron: { position: 'absolute', top: 20, left: 20, zIndex: 5 },
  notifIndicator: {
    ...circle(6),
    position: 'absolute',
    top: -2,
    right: -2,
    backgroundColor: pallette.instagram,
  },
  numNotificationView: { ...square(24), position: 'absolute', top: -2, left: 1, ...centred },

  bottomNavContainer: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    width: '100%',
    height: baseBottomNavHeight,
  },
  bottomNavBar: {
    flexWrap: 'nowrap',
    backgroundColor: pallette.white,
    ...shadow(pallette.brandNavy, 10, 0.75, 10),
  },
  bottomNavBarButton: { padding: 10, alignItems: 'center' },
  navBarIcon: { height: 22, marginBottom: 5 },
  navText: { marginTop: 4 },
  bottomTrashButtonContainer: { ...atBottom, bottom: 60, alignItems: 'center' },

  bottomNavPadding: { paddingBottom: baseBottomNavHeight },
  bottomNavMargin: { marginBottom: baseBottomNavHeight + 10 },
  nutritionBottomNavPadding: { paddingBottom: baseBottomNavHeight + 70 },
  workoutGroupBottomNavPadding: { paddingBottom: baseBottomNavHeight + 90 },

  tabBarHeader: {
    backgroundColor: pallette.white,
    ...lineBelow('rgb(215,215,215)'),
    ...shadow('rgb(175,175,175)', 4, 0.3),
    elevation: 1,
  },
} satisfies StyleFragment;
