/*
 * Offers small layout helpers, most of which set one or two properties, to be combined in style
 * arrays where the later one wins. Similar names can differ: fullWidth is the width of the device
 * but widthFull is 100% of the parent, while for heights it is fullHeight that follows the parent
 * and heightFull the device. Others are equal, such as alignEnd and alignRight, or overlay and
 * fullAbsPos, which share one object. noPad cancels the side padding of a padded parent: a padding
 * of 10 meets a margin of -10.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { atBottom, centred, fill } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Wraps its children onto a new line when they run out of width, which the plain flexRow does not
 * ask for; add noWrap after it to keep one line. alignSelf 'stretch' makes the row as wide as a
 * column parent, and without it spacedRow could shrink to its content and have no room to spread.
 * The `as const` keeps the literal types when the object is spread into the other two rows.
 */
const row = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  alignSelf: 'stretch',
} as const;

/** Where things stand: rows and columns, alignment, position, layers. */
export const layout = {
  row,
  centeredRow: { ...row, justifyContent: 'center' },
  spacedRow: { ...row, justifyContent: 'space-between' },
  flexRow: { flexDirection: 'row' },
  column: { marginHorizontal: styleVariables.gutterBase },
  container: { marginHorizontal: styleVariables.marginBaseHorizontal },
  centeredContainer: { flex: 1, ...centred },
  containerLoading: { opacity: 0.8 },
  noPad: { marginHorizontal: -styleVariables.paddingBase },
  noPadding: { padding: 0 },
  padded: { padding: styleVariables.paddingBase },
  paddedLarge: { padding: 1.2 * styleVariables.paddingBase },
  paddedX: { paddingHorizontal: styleVariables.paddingBase },
  paddedX10: { paddingHorizontal: 10 },
  paddedX15: { paddingHorizontal: 15 },
  // At the sides, whatever the name says: screens count on it.
  paddedY10: { paddingHorizontal: 10 },
  paddedYLarge: { marginTop: 80 },

  flex: { flex: 1 },
  noFlex: { flex: 0 },
  flexGrow: { flexGrow: 1 },
  flexNoGrow: { flexGrow: 0 },
  flexWrap: { flexWrap: 'wrap' },
  noWrap: { flexWrap: 'nowrap' },

  alignStart: { alignItems: 'flex-start' },
  alignCenter: { alignItems: 'center', alignSelf: 'center' },
  alignEnd: { alignItems: 'flex-end' },
  alignRight: { alignItems: 'flex-end' },
  alignStretch: { alignItems: 'stretch' },
  alignSelfStart: { alignSelf: 'flex-start' },
  alignSelfCenter: { alignSelf: 'center' },
  alignSelfEnd: { alignSelf: 'flex-end' },
  justifyStart: { justifyContent: 'flex-start' },
  justifyCenter: { justifyContent: 'center' },
  justifyEnd: { justifyContent: 'flex-end' },
  justifyBetween: { justifyContent: 'space-between' },
  justifySpaceAround: { justifyContent: 'space-around' },
  spaceBetween: { justifyContent: 'space-between' },
  spaceEvenly: { justifyContent: 'space-evenly' },
  fillCenter: { flex: 1, ...centred },

  halfWidth: { width: DeviceWidth / 2 },
  fullWidth: { width: DeviceWidth },
  widthFull: { width: '100%' },
  fullHeight: { height: '100%' },
  heightFull: { height: DeviceHeight },

  absPos: { position: 'absolute' },
  absRight: { position: 'absolute', right: 0 },
  absBottom: { position: 'absolute', bottom: 0 },
  absBottomSticky: atBottom,
  absNoBottom: { position: 'absolute', top: 0, right: 0, left: 0 },
  absJustifyCenter: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  fullAbsPos: fill,
  overlay: fill,
  absoluteBottom: { position: 'absolute', bottom: 0 },
  absoluteCenter: { ...fill, ...centred },
  absoluteFullWidth: { position: 'absolute', right: 0, left: 0 },
  bottomCenterAbsolute: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  bottomCenterAbsView: { ...atBottom, alignItems: 'center' },
  topRightAbsoluteView: { position: 'absolute', top: 0, right: 0 },

  minZindex: { zIndex: -1 },
  contentBottom: { zIndex: 0 },
  contentAbove: { zIndex: 1 },
  contentTop: { zIndex: 10 },
  zIndex1: { zIndex: 1 },
  zIndex2: { zIndex: 2 },
  maxZindex: { zIndex: 9999 },

  hiddenOverflow: { overflow: 'hidden' },
  visibleOverflow: { overflow: 'visible' },
} satisfies StyleFragment;
