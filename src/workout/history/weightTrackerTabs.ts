import { WeightTrackerText } from '@/constants/texts';

const tracker = { key: 'WeightTracker', title: WeightTrackerText.WEIGHT_TRACKER };
const history = { key: 'History', title: WeightTrackerText.HISTORY };

/** The tabs of a weight tracker. Only a running workout has sets to log. */
export const weightTrackerTabs = ({ hideTracker }: { hideTracker: boolean }) =>
  hideTracker ? [history] : [tracker, history];
