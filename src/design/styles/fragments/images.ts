/*
 * Gives the sizes of avatars, icons and pictures, and the places of those that overlap a header.
 * Small helpers combine a side, a corner radius and clipping, so most entries are one call. Sizes
 * taken from the device are fixed when the module loads: on a width of 400, imageXL is 180 and
 * imageXXL 280. notificationsImage has a floor: on a height of 700 its share is 224, so minHeight
 * lifts it to 246.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { PrimaryColour } from '@/design/theme';
import { centred, circle, square, topCorners } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * Cuts content off at the rounded corners; without it a child picture would show square corners
 * over them.
 */
const clipped = { overflow: 'hidden' } as const;
/**
 * Takes the radius apart from the side, since it does not grow in step: sides of 66 and 100 both
 * use 12.
 */
const rounded = (side: number, borderRadius: number) => ({
  ...square(side),
  borderRadius,
  ...clipped,
});
/**
 * Callers may spread more after it, as roundIconSmall does with a background and centring.
 */
const round = (side: number) => ({ ...circle(side), ...clipped });
/**
 * Leaves 50 free on each side: a width of 390 gives a picture of 290, centred. It has no top, so
 * overviewImageContainer needs one of the container entries after it, at 160, 125 or 140. The
 * exported overviewImage is not this object alone, as it adds a top of 180 and a zIndex.
 */
const overviewImage = {
  position: 'absolute',
  alignSelf: 'center',
  width: DeviceWidth - 100,
  height: 180,
  borderRadius: 8,
  ...clipped,
} as const;

/** Pictures and avatars; other code reads many of their sizes. */
export const images = {
  avatarPost: { ...round(30), marginRight: 5 },
  avatarNav: round(32),
  avatarNavContainer: { ...square(44), alignItems: 'flex-end', justifyContent: 'center' },
  avatarThread: round(46),
  trainerAvatar: round(80),
  avatarProfile: round(100),
  avatarProfileLarge: round(126),
  avatarSquareRoundSmall: rounded(40, 6),
  avatarSquareRound: rounded(46, 10),
  avatarSquareRoundMedium: rounded(66, 12),
  avatarSquareRoundLarge: rounded(100, 12),
  avatarAdd: { position: 'absolute', right: 5, bottom: 30, padding: 5 },

  imageIconSmall: { ...square(18), ...clipped },
  imageSmall: { ...square(28), ...clipped },
  imageMedium: { ...square(50), ...clipped },
  imageXL: { ...square(0.45 * DeviceWidth), ...clipped },
  imageXXL: { ...square(0.7 * DeviceWidth), ...clipped },
  containedImage: { aspectRatio: 1, resizeMode: 'contain' },
  roundIconXxs: { ...round(20), ...centred },
  roundIconXs: { ...round(34), ...centred },
  roundIconSmall: { ...round(44), backgroundColor: PrimaryColour.Midnight, ...centred },
  svgMedium: square(styleVariables.iconMedium),
  loadingAppLogo: square(30),
  loadingModalSpinner: square(200),
  lottieLarge: square(DeviceWidth / 2),
  lottieXLarge: square(0.7 * DeviceWidth),

  cardImageContainer: { ...square(145), ...clipped },
  cardImageFull: { ...square(155), ...clipped },
  cardImageSmall: { width: 100, height: 65, marginRight: 10, ...clipped },
  onDemandCardImage: { height: 190, ...topCorners(15), ...clipped },
  onDemandOverviewHeroImage: {
    width: DeviceWidth,
    height: DeviceHeight / 2,
    resizeMode: 'cover',
    ...clipped,
  },
  introSlideImage: { width: DeviceWidth, height: 232, ...clipped },
  notificationsImage: {
    width: 0.91 * DeviceWidth,
    height: 0.32 * DeviceHeight,
    minHeight: 246,
    ...clipped,
  },
  choosePlanImage: { width: 225, height: 350, ...clipped },
  chooseUserProgramSvg: { width: 0.7 * DeviceWidth, height: 55 },
  webWelcomeAppImage: { height: 100, marginVertical: 20, resizeMode: 'contain' },
  workoutCompleteAppLogo: { ...square(36), marginRight: 10 },

  overviewImage: { ...overviewImage, top: 180, zIndex: 1 },
  overviewImageContainer: overviewImage,
  overviewImagePlanContainer: { top: 160 },
  overviewImagePlanNoSubtitleContainer: { top: 125 },
  overviewImageWorkoutContainer: { top: 140 },
  overviewImageWorkout: { width: '100%', height: '100%' },

  forumPostAttachment: { width: 120, height: 100, ...clipped },
  forumPostImage: { width: 150, height: 180, borderRadius: 10, ...clipped },
  forumCommentImage: { marginLeft: 56 },
  createForumPostImage: { width: 0.9 * DeviceWidth, height: 140, borderRadius: 12, ...clipped },
  createForumPostImagePortrait: {
    width: 140,
    height: 0.9 * DeviceWidth,
    borderRadius: 12,
    ...clipped,
  },
  removeImageActionView: { position: 'absolute', top: 2, right: 10, zIndex: 2 },
} satisfies StyleFragment;
