import { sameFrequency } from '@/helpers/workoutFrequency';
import type { Guide, GuidePhase, GuideWorkout, UserGuide } from '../types';
import { filterPhasesForUserGuide, guideHasNoDifficulty } from './programPhases';

/** Trimesters take the place of difficulties in a program for pregnancy. */
export const isTrimesterAsDifficulty = (
  difficulty?: string | null,
): difficulty is `TRIMESTER_${string}` => !!difficulty?.startsWith('TRIMESTER_');

export const filterPhasesbasedOnTrimester = (phases: readonly GuidePhase[], trimester: string) =>
  phases.filter((phase) => phase.ppn_trimester === trimester);

/** Whether a phase is offered for a difficulty, or for a trimester in its place. */
export const hasDifficulty = (
  phase: Pick<GuidePhase, 'difficulty' | 'ppn_trimester'>,
  difficulty: string | null | undefined,
) => difficulty === (isTrimesterAsDifficulty(difficulty) ? phase.ppn_trimester : phase.difficulty);

/** The phases that fit the choice, which may be a trimester; all of them where a program leaves nothing to choose. */
export const checkToFilterGuidePhases = <
  Phase extends Pick<GuidePhase, 'difficulty' | 'workout_frequency' | 'ppn_trimester'>,
>(
  guide: Partial<Pick<Guide, 'is_multiple_frequency'>> | null | undefined,
  phases: readonly Phase[],
  difficulty: string | null | undefined,
  frequency: string | null | undefined,
) =>
  guide?.is_multiple_frequency || guideHasNoDifficulty(phases)
    ? [...phases]
    : phases.filter(
        (phase) =>
          hasDifficulty(phase, difficulty) && sameFrequency(phase.workout_frequency, frequency),
      );

/** What she goes through again when she begins her program anew. */
export const phasesToRestart = (userGuide: UserGuide, phases: readonly GuidePhase[]) =>
  userGuide.guide.is_multiple_frequency
    ? phases.filter(
        ({ ppn_trimester }) =>
          !userGuide.guide.is_pre_natal || ppn_trimester === userGuide.ppn_trimester,
      )
    : filterPhasesForUserGuide(userGuide, phases);

/** The workouts of some phases; undefined while one of them has none. */
export function workoutsOfPhases(
  phases: readonly Pick<GuidePhase, 'id'>[],
  workouts: readonly GuideWorkout[] = [],
) {
  const byPhase = phases.map(({ id }) => workouts.filter(({ parent }) => parent.phaseId === id));
  return byPhase.every((found) => found.length > 0) ? byPhase.flat() : undefined;
}
