import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Searches once she pauses: `search('squat')` takes the place of a search that still waits. `cancel`, for a field
 * that was cleared, and leaving the screen take it back.
 */
export function useDebouncedSearch<Asked extends unknown[]>(
  onSearch: (...asked: Asked) => void,
  delay: number,
) {
  const [waiting, setWaiting] = useState<Asked>();
  const send = useEffectEvent(onSearch);

  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => send(...waiting), delay);
    return () => clearTimeout(timer);
  }, [waiting, delay]);

  return {
    search: (...asked: Asked) => setWaiting(asked),
    cancel: () => setWaiting(undefined),
  };
}
