import { useEffect } from 'react';
import { useIsOnline } from './useIsOnline';
import { useIsSeen } from './useIsSeen';

/**
 * Asks whenever she comes to the screen around a component, and when the connection returns or `reason` changes while she
 * is there.
 */
export function useEachVisit(ask: () => void, reason?: unknown) {
  const isOnline = useIsOnline();
  const canAsk = useIsSeen() && isOnline;
  // biome-ignore lint/correctness/useExhaustiveDependencies: no effect event, which keeps its first values inside `memo`.
  useEffect(() => {
    if (canAsk) ask();
  }, [canAsk, reason]);
}
