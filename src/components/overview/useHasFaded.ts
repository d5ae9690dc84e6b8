import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** Whether a page has scrolled past the place where something on it is gone. What cannot be seen must take no touches. */
export function useHasFaded(scrollY: Animated.Value, end: number) {
  const [hasFaded, setFaded] = useState(false);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setFaded(value > end));
    return () => scrollY.removeListener(listener);
  }, [scrollY, end]);
  return hasFaded;
}
