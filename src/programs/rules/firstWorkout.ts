import { GuideDifficulty } from '@/constants/enums';
import type { Guide, GuidePhase, GuideWorkout, UserGuide, UserGuideRequest } from '../types';
import type { WeekWithWorkouts } from './guideWeeks';
import { isTrimesterAsDifficulty } from './phases';

/** The workout with which she begins a program, and which one of its week it is, from 1. */
export type FirstWorkout = { workout: GuideWorkout; day: number };

/** The first workout of a week, counted from 1, or else of the program. */
export function firstWorkoutOf(
  weeks: readonly WeekWithWorkouts[],
  week = 1,
): FirstWorkout | undefined {
  const [workout] = (weeks[week - 1] ?? weeks[0])?.children ?? [];
  return workout && { workout, day: 1 };
}

type Choice = {
  guide: Guide;
  phases: readonly GuidePhase[];
  first: FirstWorkout;
  /** YYYY-MM-DD */
  startDate: string;
  /** Or a trimester. */
  difficulty?: string | null;
  showOptionalPhase?: boolean;
  /** The program that she begins anew. */
  restarted?: UserGuide | null;
};

/** What is sent to set a program that begins with a workout. */
export function requestToStart({
  guide,
  phases,
  first,
  startDate,
  difficulty,
  showOptionalPhase,
  restarted,
}: Choice): UserGuideRequest {
  const phase = phases.find(({ id }) => id === first.workout.parent.phaseId);
  // Whoever leads to the program may name its level only.
  const chosen = isTrimesterAsDifficulty(difficulty) ? difficulty : phase?.ppn_trimester;
  const trimester = restarted ? restarted.ppn_trimester : chosen;
  return {
    guide: guide.id,
    start_date: startDate,
    next_workout: first.workout.id,
    workout_frequency: phase?.workout_frequency,
    // Who was not asked about the phase does it when she begins there.
    set_optional_phase: showOptionalPhase ?? phase?.is_optional === true,
    ...(guide.is_pre_natal
      ? { difficulty: GuideDifficulty.OPEN_LEVEL, ppn_trimester: trimester ?? undefined }
      : { difficulty: difficulty ?? phase?.difficulty ?? undefined }),
  };
}
