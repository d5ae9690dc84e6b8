import { useFetched } from '@/components/hooks/useFetched';
import { Errors } from '@/constants/texts';
import { findGuidePhases } from '@/programs/api/guides';
import { getGuideWorkouts } from '@/programs/api/guideWorkouts';
import { useSelectedFitnessLevel } from '@/programs/state/useSelectedFitnessLevel';
import type { Guide, GuidePhase, GuideWorkout } from '@/programs/types';
import { useAppDispatch } from '@/store/hooks';

/** The phases of a program; none when they cannot be loaded. */
export function usePhases({ id }: Guide) {
  const dispatch = useAppDispatch();
  return useFetched(
    async (program) => [null, { data: await dispatch(findGuidePhases(program)) }] as const,
    id,
  );
}

/** The workouts of some phases. Those of the last wish win. */
export function usePreview(phases: readonly GuidePhase[]) {
  const dispatch = useAppDispatch();
  const fitnessLevel = useSelectedFitnessLevel();
  const key = phases.find(({ difficulty }) => difficulty === fitnessLevel) ?? phases[0];

  const load = async () => {
    let data: GuideWorkout[] = [];
    try {
      if (key) data = await dispatch(getGuideWorkouts(key.id, phases));
      return [null, { data }] as const;
    } catch {
      // Offline it is refused.
      return [new Error(Errors.GENERIC), null] as const;
    }
  };
  return useFetched(load, phases.map(({ id }) => id).join());
}
