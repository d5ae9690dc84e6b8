import { useEffect, useRef, useState } from 'react';
import { type Animated, PanResponder } from 'react-native';

export type ScrollTo = (offset: number, animated: boolean) => void;

/** In points. Less is a press. */
const DRAG = 8;
/** In milliseconds: how far a list runs on that she lets go in motion. */
const RUN = 300;

/** A drag that begins on what lies over a list does not reach it. This moves the list, which stands at `scrollY`. */
export function useDragThrough(scrollY: Animated.Value) {
  const scroll = useRef<ScrollTo>(null);
  const offset = useRef(0);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => {
      offset.current = value;
    });
    return () => scrollY.removeListener(listener);
  }, [scrollY]);

  const [handlers] = useState(() => {
    let start = 0;
    const move = (wanted: number, animated: boolean) =>
      scroll.current?.(Math.max(0, wanted), animated);
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dy) > Math.max(DRAG, Math.abs(dx)),
      onPanResponderGrant: () => {
        start = offset.current;
      },
      onPanResponderMove: (_event, { dy }) => move(start - dy, false),
      onPanResponderRelease: (_event, { dy, vy }) => move(start - dy - RUN * vy, true),
    }).panHandlers;
  });
  return { scroll, handlers };
}
