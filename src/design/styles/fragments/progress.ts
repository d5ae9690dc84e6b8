import { pallette } from '../pallette';
import { centred, centredRow, circle, lineBelow, regular, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';
import { lists } from './lists';

/** Progress bars and milestones, the planner's grid, the action wheel and the water tracker. */
export const progress = {
  progressContainer: { height: 4, backgroundColor: pallette.bodyBackground },
  progressBackground: {
    width: '100%',
    height: 4,
    borderRadius: 2,
    backgroundColor: '#EDEDED',
    opacity: 0.4,
  },
  progressForeground: {
    position: 'absolute',
    width: 50,
    height: 4,
    borderRadius: 2,
    backgroundColor: pallette.brandBlue,
  },
  railroad: { ...centredRow, justifyContent: 'center', margin: 10 },
  milestone: {
    ...square(12),
    borderRadius: 7.5,
    marginBottom: 5,
    backgroundColor: pallette.white,
    ...centred,
  },
  milestoneInactive: { ...square(8), borderRadius: 5, backgroundColor: pallette.brandBlue },
  milestoneAxis: { height: 2, backgroundColor: pallette.brandGreyLightest },
  markerContainer: { alignItems: 'center' },
  textMilestone: {
    ...regular,
    fontSize: styleVariables.fontSizeSmall,
    color: pallette.textLight,
  },
  fiftyStarClubProgressContainer: { ...centredRow, justifyContent: 'center', marginVertical: 20 },

  gridItem: {
    height: lists.listItemPlannerContainer.height,
    ...lineBelow(pallette.brandGreyLightest, 2),
  },

  actionWheel: { ...circle(190), bottom: -25, backgroundColor: pallette.white },
  actionWheelButton: { position: 'absolute' },
  actionWheelButtonImage: square(22),

  waterTrackerLottie: { ...square(150), position: 'absolute', alignSelf: 'center' },
  waterTrackerWaveContainer: {
    position: 'absolute',
    bottom: 25,
    width: 80,
    backgroundColor: '#42ADD54f',
  },
  waterTrackerWave: { ...square(80), position: 'absolute', top: -80, overflow: 'hidden' },
} satisfies StyleFragment;
