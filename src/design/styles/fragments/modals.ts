/*
 * Sizes, colours and corners for what lies over a screen are gathered here as one plain object of
 * named styles. Widths and heights taken from DeviceWidth and DeviceHeight are worked out once,
 * when the module loads: on a screen 375 wide, lightbox is 335, modalContainer 315 and
 * setForumUnameModal 337.5. Spreads from parts come in beside literal keys, and where both set a
 * property the later one wins. The opacity of backdropNavy covers its children too, so a card
 * belongs next to the backdrop, not inside it. On Android the shadow is drawn from elevation,
 * which is why it stands next to shadow values.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { GraysColour, SPACING } from '@/design/theme';
import { pallette } from '../pallette';
import { atBottom, centred, circle, fill, lineBelow, shadow, topCorners } from '../parts';
import type { StyleFragment } from '../StyleFragment';

/**
 * Shared base of bottomModal, plannerModalContainer and forumCommentModal. They spread it first,
 * so what they add afterwards can override it; a change here moves all three. In
 * forumCommentModal, paddingBottom 30 beats the general padding of 25 on that one side. With "as
 * const" the type of width stays the literal '100%' instead of widening to string, so the
 * satisfies check sees the exact value.
 */
const sheet = {
  ...atBottom,
  width: '100%',
  backgroundColor: pallette.white,
  ...topCorners(20),
} as const;

/** What opens over a screen: cards, sheets, messages and what dims the rest. */
export const modals = {
  backdropNavy: { ...fill, backgroundColor: pallette.brandNavy, opacity: 0.5 },
  backdropOpacity: { opacity: 0.28 },

  lightbox: { width: DeviceWidth - 40, borderRadius: 5, backgroundColor: pallette.white },
  modalContainer: {
    width: DeviceWidth - 60,
    padding: 20,
    borderRadius: 14,
    backgroundColor: pallette.white,
    ...shadow(pallette.black, 4, 0.1, 4.65),
    elevation: 8,
  },
  modalLarge: { width: 0.9 * DeviceWidth, height: 0.7 * DeviceHeight },
  modalFullWithLightBackdrop: { height: DeviceHeight, marginTop: 200 },
  setForumUnameModal: {
    width: 0.9 * DeviceWidth,
    borderRadius: 15,
    backgroundColor: pallette.white,
  },
  onDemandMarkWorkoutCompleteContainer: {
    width: 260,
    height: 130,
    backgroundColor: 'rgba(255,255,255,0.8)',
    ...centred,
  },
  userSearch: {
    position: 'absolute',
    zIndex: 999,
    width: '100%',
    maxHeight: 200,
    paddingTop: 10,
    paddingHorizontal: 10,
    backgroundColor: pallette.white,
    shadowColor: '#333',
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 0.4,
    shadowRadius: 5,
    elevation: 2,
  },

  actionSheetWrapper: {
    maxHeight: 450,
    backgroundColor: pallette.white,
    ...topCorners(15),
    ...shadow(pallette.black, -4, 0.1, 4.65),
    elevation: 8,
  },
  actionSheetHeader: {
    backgroundColor: pallette.white,
    ...topCorners(15),
    ...shadow(pallette.black, -8, 0.1, 4.65),
  },
  bottomModal: {
    ...sheet,
    paddingTop: 20,
    paddingBottom: 30,
    ...shadow('rgba(0, 0, 0, 0.15)', 4, 1, 20),
    elevation: 3,
  },
  bottomModalSection: { padding: 20, ...lineBelow(GraysColour.LighterGray) },
  plannerModalContainer: { ...sheet, height: 250, paddingHorizontal: 10 },
  forumCommentModal: { ...sheet, padding: 25, paddingBottom: 30 },
  weightTrackerHeader: { height: 85 },
  leaveWorkoutButtonContainer: { paddingVertical: 30 },

  optionsNativeModalIOS: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    width: 0.95 * DeviceWidth,
    margin: 0,
  },
  optionsNativeModalIOSContent: { borderRadius: 14, backgroundColor: '#F0F0EF' },
  optionsNativeModalIOSButton: { padding: SPACING.Xs, ...lineBelow('#CFD1D0') },
  optionsNativeModalIOSCancelButton: {
    marginTop: SPACING.Xxxs,
    padding: SPACING.Xxs,
    borderRadius: 14,
    backgroundColor: pallette.white,
  },
  optionsNativeModalIOSCancelButtonText: {
    fontSize: 18,
    fontWeight: '600',
    color: '#007AFF',
    textAlign: 'center',
  },

  notificationContainer: { position: 'absolute', top: 50, width: DeviceWidth },
  notificationContent: { padding: 20, borderRadius: 6, backgroundColor: pallette.brandNavy },
  offlineIndicator: { ...circle(10), backgroundColor: 'red' },
} satisfies StyleFragment;
