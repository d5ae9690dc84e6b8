import { GuideConstants } from '@/constants/guideConstants';
import { Errors } from '@/constants/texts';
import { dedupe, groupInOrder, sum } from '@/helpers/lists';
import { splitFirstLowLineToNum } from '@/helpers/workoutFrequency';
import { alert } from '@/platform/alert';
import type { GuidePhase } from './programPhases';

const { difficultyOrdering } = GuideConstants;

const timesPerWeek = (frequency: string) => splitFirstLowLineToNum(frequency) ?? 0;

function span(numbers: number[]) {
  if (!numbers.length) return '0';
  const [min, max] = [Math.min(...numbers), Math.max(...numbers)];
  return min === max ? `${min}` : `${min}-${max}`;
}

/** What a program offers to choose from. Trimesters are there for a pre-natal program only. */
export function formatPhasesForChooseGuide<Phase extends GuidePhase>(
  phases: readonly Phase[],
  guide: { is_multiple_frequency?: boolean },
) {
  const inTrimesters = phases.filter((phase) => phase.ppn_trimester);
  if (inTrimesters.length !== 0 && inTrimesters.length !== 3) {
    alert(Errors.ERROR, Errors.GENERIC);
    return undefined;
  }

  const shown = groupInOrder(
    phases.filter((phase) => !phase.omit_display_frequency_in_overview),
    (phase) => phase.workout_frequency,
  );
  const weeks = [...shown.values()].map((group) => sum(group.map((phase) => phase.week_count)));
  const frequencies = dedupe(phases.map((phase) => phase.workout_frequency));
  const difficulties = dedupe(phases.flatMap((phase) => phase.difficulty ?? []));

  return {
    minMaxPerWeek: span([...shown.keys()].map(timesPerWeek)),
    minMaxWeekCount: String(guide.is_multiple_frequency ? sum(weeks) : Math.max(0, ...weeks)),
    frequencies: guide.is_multiple_frequency
      ? frequencies.slice(0, 1)
      : frequencies.sort((a, b) => timesPerWeek(a) - timesPerWeek(b)),
    difficulties: dedupe([
      ...difficultyOrdering.filter((difficulty) => difficulties.includes(difficulty)),
      ...difficulties,
    ]),
    phases,
    totalOptionalPhases: phases.filter((phase) => phase.is_optional).length,
    ...(inTrimesters.length > 0 && {
      trimesters: inTrimesters.flatMap((phase) => phase.ppn_trimester ?? []),
      trimesters_frequencies: inTrimesters.map((phase) => phase.workout_frequency),
    }),
  };
}
export type ChooseGuideData = NonNullable<ReturnType<typeof formatPhasesForChooseGuide>>;

/** The button that confirms a program waits for each choice that is offered, and for one of the three flags. */
export const disableCustomiseProgram = (
  firstFlag: boolean,
  secondFlag: boolean,
  offer: Pick<ChooseGuideData, 'difficulties' | 'frequencies'>,
  difficulty: string | null | undefined,
  frequency: string | null | undefined,
  thirdFlag: boolean,
) =>
  (offer.difficulties.length > 0 && !difficulty) ||
  (offer.frequencies.length > 0 && !frequency) ||
  !(firstFlag || secondFlag || thirdFlag);
