import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { findGuidePhases } from './api/guides';
import type { GuidePhase } from './types';

/**
 * Loads the phases of a program before they are needed. Whoever asks for them waits for what is on its way, and asks again
 * after a failure; then there may still be none.
 */
export function usePhasesAhead(guideId: number | null | undefined) {
  const dispatch = useAppDispatch();
  const request = useRef<Promise<readonly GuidePhase[]>>(undefined);
  const load = async () => (guideId ? dispatch(findGuidePhases(guideId)) : []);
  const loadAhead = useEffectEvent(() => {
    request.current = load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each program has phases of its own.
  useEffect(() => loadAhead(), [guideId]);

  return async () => {
    const phases = (await request.current) ?? [];
    return phases.length > 0 ? phases : load();
  };
}
