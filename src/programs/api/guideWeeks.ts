import { sameFrequency } from '@/helpers/workoutFrequency';
import type { AppDispatch } from '@/store/store';
import { weeksOfWorkouts } from '../rules/guideWeeks';
import {
  checkToFilterGuidePhases,
  filterPhasesbasedOnTrimester,
  hasDifficulty,
  isTrimesterAsDifficulty,
} from '../rules/phases';
import type { Guide, GuidePhase } from '../types';
import { findGuidePhases } from './guides';
import { findGuideWorkouts, getCompletedWorkoutsForGuide } from './guideWorkouts';

type Choice = {
  /** Without any they are loaded. */
  phases?: readonly GuidePhase[];
  /** Or a trimester. */
  difficulty?: string | null;
  frequency?: string | null;
};

/** A program as she has chosen it: its phases and its weeks, with marks on what she has done. */
export const findGuideWeeks = (guide: Guide, choice: Choice) => async (dispatch: AppDispatch) => {
  const all = choice.phases?.length ? choice.phases : await dispatch(findGuidePhases(guide.id));
  const phases = phasesOfChoice(guide, all, choice).sort((one, other) => one.phase - other.phase);
  const [{ data: completed }, workouts] = await Promise.all([
    getCompletedWorkoutsForGuide(guide.id),
    dispatch(findGuideWorkouts(phases)).catch(() => []),
  ]);
  if (!all.length || (phases.length > 0 && !workouts.length))
    return [new Error('No weeks'), null] as const;

  const marked = workouts.map((workout) =>
    completed?.includes(workout.id) ? { ...workout, completed: true } : workout,
  );
  return [null, { data: { phases, weeks: weeksOfWorkouts(marked) } }] as const;
};

function phasesOfChoice(guide: Guide, all: readonly GuidePhase[], choice: Choice) {
  // What was handed over is chosen already, but for the trimester.
  const chosen = choice.phases?.length ? all : offerFor(guide, all, choice);
  const { difficulty } = choice;
  return isTrimesterAsDifficulty(difficulty)
    ? filterPhasesbasedOnTrimester(chosen, difficulty)
    : [...chosen];
}

function offerFor(guide: Guide, phases: readonly GuidePhase[], { difficulty, frequency }: Choice) {
  // A link may name half a choice or none: then the first offer that fits is shown.
  const first = phases.find(
    (phase) =>
      (!difficulty || hasDifficulty(phase, difficulty)) &&
      (!frequency || sameFrequency(phase.workout_frequency, frequency)),
  );
  return checkToFilterGuidePhases(
    guide,
    phases,
    difficulty || first?.ppn_trimester || first?.difficulty,
    frequency || first?.workout_frequency,
  );
}
