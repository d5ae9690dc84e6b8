/*
 * Styles lists: their rows, headings, pictures, planner rows, swipe buttons and tags. Shared
 * constants hold the row that pushes its ends apart, the picture shape, the planner height and the
 * tag shape, and entries build on them. Alternates such as listItemAlt and tagWrapperSelected hold
 * only what changes, so they go after their base in a style array. Keys are case-sensitive:
 * listItem and ListItem are two different styles.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import { colour } from '../colour';
import { pallette } from '../pallette';
import {
  bold,
  border,
  centred,
  centredRow,
  hairline,
  lineBelow,
  regular,
  semiBold,
  shadow,
  square,
} from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';
import { plannerRowHeight } from './plannerRowHeight';

/**
 * Pushes the first child to the left and the last to the right; rows and headers share it so that
 * their ends line up.
 */
const spread = { ...centredRow, justifyContent: 'space-between' } as const;
/**
 * The overlay calls this with 50, so it covers listItemImage exactly but not the pictures of 62 or
 * 90. The `as const` keeps 'hidden' from widening to string in the return type.
 */
const picture = (side: number) =>
  ({ ...square(side), borderRadius: 8, overflow: 'hidden' }) as const;
/**
 * The height is worked out once, from the device height and the em function. The planner row and
 * its workout button container both use it, so they stay equally high.
 */
const plannerRow = { ...centredRow, height: plannerRowHeight(DeviceHeight, em) };
/**
 * Gives no side offset; each button adds its own. Both are meant to be 57 wide, so the second sits
 * at right 0 and the first at right 57, together covering 114. Change the width in
 * listItemExerciseSliderButton and the first offset must follow.
 */
const sliderButton = { position: 'absolute', top: 0 } as const;
/**
 * Fixed at 22 high, which suits the tag text of 10; a larger text needs a larger height. It grows
 * sideways with its label, with 10 free on each side.
 */
const chip = { borderRadius: 4, height: 22, paddingHorizontal: 10, ...centred };

/**
 * listItem draws a line below itself, and the entries after it adjust that line: listItemAlt
 * recolours it and listItemLast sets its width to 0, so both must follow listItem to have an
 * effect.
 */
export const lists = {
  listContainer: { backgroundColor: colour.listBackground },
  insetList: { marginHorizontal: 20 },
  listItem: {
    minHeight: 44,
    padding: styleVariables.paddingBase,
    backgroundColor: colour.listBackground,
    ...lineBelow(colour.divider, hairline),
  },
  listItemAlt: {
    backgroundColor: colour.listBackgroundAlt,
    borderBottomColor: colour.dividerAlt,
  },
  listItemDisabled: { opacity: 0.5 },
  listItemLast: { borderBottomWidth: 0 },
  listItemMinHeight: { height: 50 },
  ListItem: { ...spread, paddingVertical: 10 },
  indentListItem: { paddingLeft: 20 },
  liContent: { flex: 1, ...spread, backgroundColor: 'transparent' },
  listItemsContainer: { position: 'absolute', top: 0, left: 0 },

  listHeading: { ...semiBold, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  listHeaderText: {
    ...semiBold,
    fontSize: styleVariables.fontSizeLarge,
    color: pallette.brandNavy,
  },
  listItemText: { ...regular, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  listItemTitle: { fontSize: em(1.25), color: pallette.brandNavy },
  listItemTitleSmall: { fontSize: em(1.2), color: pallette.brandNavy },
  listItemSubTitle: { fontSize: em(0.9), color: pallette.brandGrey },
  customValueListItemText: { ...semiBold, color: pallette.brandNavy, textAlign: 'right' },
  ListRowHeaderContainer: { ...spread, paddingVertical: 10 },
  ListRowHeaderText: { ...bold, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  ListRowText: { ...regular, fontSize: styleVariables.fontSizeBase, color: pallette.brandNavy },
  sectionHeader: { width: DeviceWidth, backgroundColor: pallette.white },
  weightTrackerColumn: { flex: 1, alignItems: 'center' },
  workoutQuitCardSeparator: { ...lineBelow(GraysColour.OriginalGray), opacity: 0.5 },

  listIcon: { width: 30, color: pallette.brandNavy },
  listIconNav: { color: pallette.brandGrey },
  listItemMenuIcon: { ...square(44), ...centred },
  smallIconWidth: { width: 35 },
  listItemImage: picture(50),
  listItemImageMedium: picture(62),
  listItemImageLarge: picture(90),
  listItemMealImage: { ...square(80), borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  listItemImageOverlay: {
    ...picture(50),
    position: 'absolute',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },

  listItemInProgressMini: { ...shadow(pallette.black, -4, 0.1, 4.65), elevation: 8 },
  listItemMealPlanContainer: {
    minHeight: 80,
    marginHorizontal: 20,
    borderRadius: 12,
    ...border(GraysColour.LighterGray),
    ...shadow('#0D000000', 7, 1, 22),
    overflow: 'visible',
  },
  listItemPlannerContainer: {
    ...plannerRow,
    width: DeviceWidth,
    paddingVertical: 10,
    ...lineBelow(pallette.brandGreyLightest, 0),
  },
  listItemPlannerDayContainer: { width: 42, height: '100%', paddingLeft: 5 },
  listItemWorkoutButtonContainer: plannerRow,
  subSet: { marginTop: 10, borderLeftWidth: 5, borderLeftColor: pallette.brandBlue },

  listItemExerciseSliderButton: { width: 57, height: 66, ...centred },
  listItemExerciseSliderFirstButton: {
    ...sliderButton,
    right: 57,
    backgroundColor: pallette.brandBlue,
  },
  listItemExerciseSliderSecondButton: {
    ...sliderButton,
    right: 0,
    backgroundColor: pallette.brandGreen,
  },
  commentActionView: {
    position: 'absolute',
    right: 0,
    height: '100%',
    backgroundColor: pallette.deleteRed,
  },
  commentDeleteBtn: { height: '100%', paddingHorizontal: 16, ...centred },

  tagWrapper: { ...chip, backgroundColor: pallette.brandGreySecondary },
  tagWrapperSelected: { backgroundColor: pallette.brandNavy },
  tagText: { ...semiBold, fontSize: 10, color: pallette.brandNavy },
  tagTextSelected: { color: pallette.white },
  tagSearch: { marginRight: 5, marginBottom: 5 },
  tagMuscles: { marginRight: 5 },
  communityTag: { borderRadius: 6, ...border(SecondaryColour.NightDark) },
  calorieTag: {
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 8,
    ...border(GraysColour.LighterGray),
  },
  calorieTagSelected: { borderColor: PrimaryColour.ActiveBlue },
} satisfies StyleFragment;
