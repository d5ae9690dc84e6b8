import { FilterSelectors } from '@/constants/enums';
import type { WorkoutFilter } from '@/shell/contexts/WorkoutFilterContext';

/** What is chosen of a filter after a press on one of its options. */
export function pressOption(
  { type }: Pick<WorkoutFilter, 'type'>,
  chosen: readonly string[],
  option: string,
) {
  if (chosen.includes(option)) return chosen.filter((other) => other !== option);
  return type === FilterSelectors.CHECKBOX ? [...chosen, option] : [option];
}
