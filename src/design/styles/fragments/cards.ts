/*
 * Gives cards their sizes, coloured edges and the layers placed over them. Sizes are either fixed
 * numbers or shares of the device's width and height, worked out once when the module loads, so
 * they do not follow a later change of the window. Many entries set only a height or a padding and
 * are meant to be combined with others.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { pallette } from '../pallette';
import {
  atBottom,
  border,
  centred,
  centredRow,
  circle,
  darkGrey,
  fill,
  shadow,
  square,
} from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * borderColor names the colour for all sides, but this gives a width to the bottom one only, so
 * the colour shows as a strip 3 high.
 */
const edge = (borderColor: string) => ({ borderBottomWidth: 3, borderColor });

/**
 * On a screen 400 wide, cardExtraLarge is 368 wide and onDemandCard 340. Some heights come in
 * pairs that must change together: cardLarge and cardOverlay at 155, categoryCard and its overlay
 * at 100, and exerciseCardMethodOverlay with the padding of 50 that keeps content clear of it.
 */
export const cards = {
  card: { padding: 10 },
  cardRounded: { borderRadius: 15 },
  cardFlex: { flex: 1, marginRight: 10 },
  cardHalf: { width: DeviceWidth / 2, marginRight: 10 },
  cardMiniCircle: { ...circle(75), padding: 10 },
  cardSmallCircle: { ...circle(90), padding: 10 },
  cardSmallSquare: { ...square(115), padding: 10 },
  cardMediumSquare: { ...square(145), padding: 10 },
  cardMediumLargeSquare: { ...square(152), padding: 10 },
  cardLargeSquare: { ...square(DeviceWidth / 2), padding: 10 },
  cardSmallHeight: { height: 90 },
  cardMedium: { height: 130 },
  cardLarge: { height: 155, padding: 10 },
  cardExtraLarge: { width: 0.92 * DeviceWidth, height: DeviceHeight / 1.85 },
  largeCardHeight: { height: 160 },
  xlargeCardHeight: { height: 160, padding: 10 },
  xxLargeCardHeight: { height: 250 },
  cardBannerRegular: { height: 140 },
  categoryCard: { height: 100 },
  onDemandCard: { width: 0.85 * DeviceWidth },
  cardDiet: { height: 70, justifyContent: 'center' },
  cardDietSelected: { height: 40 },
  selectedCategoryStyle: {
    borderRadius: 8,
    backgroundColor: pallette.white,
    ...shadow(darkGrey, 4, 0.3),
    elevation: 4,
  },

  // The colour of a kind of workout; other screens read it from here.
  cardWorkoutChallenges: edge('#FFB349'),
  cardWorkoutFifteenMin: edge('#99D7B0'),
  cardWorkoutTargetAreas: edge('#A198D4'),
  cardWorkoutOtherGuide: edge('#42ADD5'),
  cardWorkoutOtherWorkout: edge('#558A93'),

  cardOverlay: { ...atBottom, height: 155 },
  categoryCardOverlay: { ...atBottom, height: 100 },
  exerciseCardMethodOverlay: { ...atBottom, height: 50 },
  exerciseCardMethodPadding: { paddingBottom: 50 },
  exerciseCardNameContainer: { flex: 1, paddingHorizontal: 10 },
  bottomActionsUnderlay: { ...atBottom, height: 150 },
  fullscreenVideoOverlay: fill,
  onDemandCardFaveButton: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
  countdownCardActionView: { position: 'absolute', bottom: -90, width: '100%' },
  repMaxCalculatorView: { ...centredRow, justifyContent: 'center', padding: 10 },

  upNextCard: { position: 'absolute', bottom: -20 },
  upNextH1: { position: 'absolute', top: 35, left: 10 },
  upNextMinimizedCard: {
    ...circle(60),
    ...border(pallette.brandBlue, 5),
    backgroundColor: pallette.white,
    ...centred,
  },
  liveWorkoutListCardPadding: { paddingHorizontal: 10, paddingBottom: 15 },
  iconLeft: { marginRight: styleVariables.gutterBase },
} satisfies StyleFragment;
