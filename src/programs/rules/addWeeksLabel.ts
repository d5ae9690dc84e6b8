import { GuideText } from '@/constants/texts';
import type { GuidePhase, UserGuide } from '../types';
import { getTotalWeeksForUserGuide } from './programPhases';

/** Names the weeks of her program that are not in the planner yet; undefined when there are none. */
export function addWeeksLabel(userGuide: UserGuide | null | undefined, phases: GuidePhase[] = []) {
  if (!userGuide?.max_week_number) return undefined;
  const { max_week_number: planned } = userGuide;
  const total = getTotalWeeksForUserGuide(userGuide, phases);
  return total > planned ? `${GuideText.GUIDE_EXTENSION_ADD} ${planned + 1} - ${total}` : undefined;
}
