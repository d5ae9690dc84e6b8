/*
 * Single screens take their one-off measures from here: bottom paddings that let a list scroll
 * past what covers it, offsets of badges, and sizes of the first screen. The paddings are fixed,
 * except weightTrackerContentPadding, which on iOS follows the screen: a height of 800 gives 800 /
 * 4 + 50 = 250, elsewhere it is 405. A percentage margin counts from the width of the parent, so
 * '70%' in a parent 400 wide is 280.
 */
import { DeviceHeight, isIos } from '@/constants/appConstants';
import { PrimaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import { border, centred, pill, shadow, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';

/**
 * Look shared by newStamp, which has a fixed size, and newIconText, which grows with its text.
 * Neither has a position: the newStamp entries for cards and meal details add it. On Android the
 * elevation also lifts the stamp above overlapping views that have less.
 */
const stamp = {
  backgroundColor: PrimaryColour.WarmYellow,
  ...shadow(pallette.black, 3, 0.1),
  elevation: 6,
};

/** Parts of single screens, and the room their lists leave for what floats over them. */
export const screens = {
  firstScreenContainer: { height: '100%', backgroundColor: PrimaryColour.IceBlue },
  firstScreenOverlappingText: { marginTop: '70%' },
  firstScreenOverlappingPrimaryText: { width: 250 },
  firstScreenOverlappingSecondaryText: { marginTop: -30 },
  firstScreenLogo: square(50),

  workoutOverviewContentPadding: { paddingBottom: 80 },
  workoutOverviewExercisesContentPadding: { paddingBottom: 400 },
  planOverviewWorkoutsContentPadding: { paddingBottom: 405 },
  guideOverviewBottomPadding: { paddingBottom: 180 },
  choosePlanContentPadding: { paddingBottom: 120 },
  weightTrackerContentPadding: { paddingBottom: isIos ? DeviceHeight / 4 + 50 : 405 },
  workoutVideoBottomSpacer: { marginBottom: 50 },
  workoutVideoOffset: { marginTop: 50 },
  timerTopSpacing: { marginTop: 20 },
  smallBottomFade: { height: 20 },
  bottomAbsPosButton: { position: 'absolute', bottom: 35, width: '100%', paddingHorizontal: 15 },

  newStamp: { width: 56, height: 21, borderRadius: 5, ...stamp, ...centred },
  newStampContentCard: { position: 'absolute', right: -5, bottom: -5 },
  newStampWorkoutOverviewCard: { position: 'absolute', top: -5, right: -5 },
  newStampMealDetails: { position: 'absolute', top: 60, right: 20 },
  newIconText: { ...pill, paddingVertical: 5, paddingHorizontal: 10, ...stamp },

  workoutInProgressExerciseColumn: { width: '60%' },
  guideInfoBox: { padding: 10, borderRadius: 8, ...border(pallette.borderDefault) },
  commentsContainer: { paddingHorizontal: 20 },
  repliesView: { marginLeft: 56 },
  liveWorkoutGoogleCastButtonContainer: { ...square(24), position: 'absolute', top: 80, right: 45 },
  liveWorkoutGoogleCastButton: { width: '100%', height: '100%', tintColor: PrimaryColour.White },
} satisfies StyleFragment;
