import { useEffect, useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

type ScrollEvent = { nativeEvent: Pick<NativeScrollEvent, 'contentOffset'> };

/** Calls back once a scroll has come to rest. In a browser no event tells that. */
export function useScrollRest(onRest: (offset: NativeScrollEvent['contentOffset']) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Much may have changed since the scroll.
  const newest = useRef(onRest);
  useLayoutEffect(() => {
    newest.current = onRest;
  }, [onRest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent: { contentOffset } }: ScrollEvent) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => newest.current(contentOffset), 100);
  };
}
