import { useEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

type ScrollEvent = { nativeEvent: Pick<NativeScrollEvent, 'contentOffset'> };

/** Calls back once a scroll has come to rest. In a browser no event tells that. */
export function useScrollRest(onRest: (offset: NativeScrollEvent['contentOffset']) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent: { contentOffset } }: ScrollEvent) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onRest(contentOffset), 100);
  };
}
