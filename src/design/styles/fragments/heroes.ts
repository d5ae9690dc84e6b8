/*
 * Sets the height of the picture at the top of a screen and the padding that starts a list beneath
 * it. One helper builds a height with its bottom margin, and a second adds the two up again as top
 * padding. Other heights are shares of the device's size, fixed when the module loads.
 */
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { pallette } from '../pallette';
import { bottomCorners } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * The margin is part of the space a list must clear, so it is returned with the height.
 */
const hero = (height: number) => ({ height, marginBottom: 4 * styleVariables.gutterBase });
/**
 * Named because the container and its list padding both use it; a change here moves both.
 */
const workout = hero(290);
/**
 * Shared in the same way by the plan without a subtitle.
 */
const planWithoutSubtitle = hero(270);

/**
 * With a gutterBase of 10, hero(290) has a margin of 40, and the list gets a paddingTop of 330.
 */
const below = ({ height, marginBottom }: ReturnType<typeof hero>) => ({
  paddingTop: height + marginBottom,
});

/** The picture at the head of a screen, and the room it leaves for a list that scrolls over it. */
export const heroes = {
  heroContainer: hero(DeviceHeight / 2),
  heroContainerWorkout: workout,
  heroContainerPlan: hero(305),
  heroContainerPlanNoSubtitle: planWithoutSubtitle,
  heroContainerSmaller: hero(200),
  heroContainerWorkoutComplete: { height: 0.6 * DeviceHeight },
  heroContainerWorkoutCompleteCaptureMode: { height: 0.8 * DeviceHeight },
  LoginHeroContainer: { height: 0.3 * DeviceHeight, ...bottomCorners(24) },
  heroBackground: { width: '100%', height: '100%' },
  heroContent: { marginTop: 30, alignItems: 'center' },
  heroContentSmall: { alignItems: 'center' },
  subNavigation: { minHeight: 150, backgroundColor: pallette.brandBlue },

  workoutOverviewHeaderHeight: { height: DeviceWidth },
  competitionChallengeHeroHeight: { height: 0.32 * DeviceHeight },
  shareStatsScreenHeroHeight: { height: 300 },
  imageHeader: { height: DeviceHeight / 3.4 },
  subImageHeaderContainer: { height: DeviceHeight / 4, overflow: 'hidden' },
  blogHero: { width: DeviceWidth, height: 250, padding: 10 },
  mealHero: { width: DeviceWidth, height: DeviceWidth },
  imageHero: { height: 200, ...bottomCorners(20), overflow: 'hidden' },
  addImageHero: { height: 200, backgroundColor: pallette.panelGrey, ...bottomCorners(20) },
  heroCircuitRestTimer: { height: 180, marginBottom: 5 },
  choosePlanHero: { height: 250 },
  choosePlanHeroTitle: { position: 'absolute', bottom: 20, left: 20 },

  workoutOverviewExercisesPadding: below(workout),
  planOverviewNoSubtitleWorkoutsPadding: below(planWithoutSubtitle),
  planOverviewWorkoutsPadding: below(hero(325)),
} satisfies StyleFragment;
