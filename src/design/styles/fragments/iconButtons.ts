/*
 * Shapes buttons that hold only an icon and pins floating ones to the edges of their parent. The
 * shape entries give a side, a radius and the centring of the icon, and the position entries are
 * mostly absolute offsets to put on a wrapper or the button itself. roundedIconButton has a radius
 * of 24 on a side of 44, more than half, so it is drawn as a circle.
 */
import { GraysColour, PrimaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import { pallette } from '../pallette';
import { centred, circle, lineRight, shadow, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';

/**
 * Centres along the main axis only, which is vertical in a default column; centring across is left
 * to the icon or another style.
 */
const middle = { justifyContent: 'center' } as const;
/**
 * Base of two variants that differ in how they are raised: buttonCircleWhite uses elevation, which
 * React Native applies on Android only, and buttonCircleWhiteShadow uses the shadow helper. Change
 * the size here and both stay alike.
 */
const whiteCircle = { ...circle(32), backgroundColor: pallette.white, ...centred };

/** Round and square buttons that hold an icon, and where buttons float over a screen. */
export const iconButtons = {
  buttonRoundXSmall: { ...circle(36), ...middle },
  buttonRoundSmall: { ...circle(44), ...middle },
  buttonRoundMedium: { ...circle(54), ...middle },
  buttonRoundLarge: { ...circle(60), ...middle },
  buttonRoundExtraLarge: { ...circle(72), ...middle },
  buttonSquareSmaller: { ...square(40), borderRadius: 7, ...middle },
  buttonSquareSmall: { ...square(44), borderRadius: 8, ...middle },
  buttonSquareMedium: { ...square(54), borderRadius: 10, ...middle },
  buttonSquareLarge: { ...square(64), borderRadius: 12 },
  roundedIconButton: {
    ...square(44),
    borderRadius: 24,
    backgroundColor: PrimaryColour.White,
    ...centred,
  },
  pauseWorkoutActionBtn: { ...square(50), borderRadius: 10, ...centred },

  buttonCircleWhite: { ...whiteCircle, elevation: 5 },
  buttonCircleWhiteShadow: { ...whiteCircle, ...shadow(pallette.brandNavy, 4, 0.1) },
  buttonCircleFacebook: { ...circle(50), backgroundColor: pallette.facebook, ...centred },
  buttonCircleInstagram: { ...circle(50), backgroundColor: pallette.instagram, ...centred },
  buttonCircleShare: { ...circle(50), backgroundColor: pallette.brandBlue, ...centred },

  closeImageButton: {
    ...circle(24),
    position: 'absolute',
    top: 12,
    right: 12,
    zIndex: 99,
    backgroundColor: pallette.white,
    ...centred,
  },
  guideTutorialVideoCloseButton: { position: 'absolute', top: 30, right: 10 },
  guideTutorialVideoCloseButtonBG: {
    ...circle(24),
    backgroundColor: 'rgba(0,0,0,0.2)',
    ...centred,
  },
  collapseButton: { position: 'absolute', top: 40, right: 10, zIndex: 99 },
  minimiseButtonContainer: { position: 'absolute', top: 5, left: 12 },
  plannerFloatingButtonContainer: {
    position: 'absolute',
    right: 0,
    height: '100%',
    width: em(3),
  },
  workoutOverviewButtonContainer: { position: 'absolute', bottom: 30 },
  workoutOverviewButtonsContainer: { position: 'absolute', right: 20, bottom: 30, left: 20 },
  emomNextButtonView: { position: 'absolute', left: 44, marginLeft: 15 },
  mealPlanButton: { width: '33%', marginBottom: 40, alignItems: 'center' },
  mealPlanButtonIcon: { height: 36, ...lineRight(GraysColour.LighterGray) },
} satisfies StyleFragment;
