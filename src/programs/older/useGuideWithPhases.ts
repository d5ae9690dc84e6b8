import { useFetched } from '@/components/hooks/useFetched';
import { useAppDispatch } from '@/store/hooks';
import { findGuidePhases } from '../api/guides';
import type { GuidePhase, GuideReference } from '../types';
import { useOpenedGuide } from '../useOpenedGuide';

/** The program that a screen was opened with, and its phases, which are loaded unless they came with it. */
export function useGuideWithPhases(given: GuideReference, givenPhases?: readonly GuidePhase[]) {
  const dispatch = useAppDispatch();
  const opened = useOpenedGuide(given);
  const loaded = useFetched(
    async (id: number, asks: boolean) =>
      [null, { data: asks ? await dispatch(findGuidePhases(id)) : [] }] as const,
    given.id,
    !givenPhases,
  );
  const phases = givenPhases ?? loaded.data ?? [];
  const hasNone = phases.length === 0 && !loaded.isLoading;
  return {
    guide: phases.length > 0 ? opened.guide : undefined,
    phases,
    failure: opened.failure || hasNone,
    reload: () => {
      opened.reload();
      loaded.reload();
    },
  };
}
