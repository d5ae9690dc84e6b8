import { useEffect, useState } from 'react';
import { type Animated, PanResponder } from 'react-native';

export type ScrollTo = (offset: number, animated: boolean) => void;

/** In points. Less is a press. */
const DRAG = 8;
/** In milliseconds: how far a list runs on that she lets go in motion. */
const RUN = 300;

/** A drag that begins on what lies over a list does not reach it. This moves the list, which stands at `scrollY`. */
export function useDragThrough(scrollY: Animated.Value) {
  const [{ handlers, leadTo, setOffset }] = useState(followDrag);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setOffset(value));
    return () => scrollY.removeListener(listener);
  }, [scrollY, setOffset]);
  return { handlers, leadTo };
}

function followDrag() {
  let scrollTo: ScrollTo = () => {};
  let offset = 0;
  let start = 0;
  const move = (wanted: number, animated: boolean) => scrollTo(Math.max(0, wanted), animated);
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
      Math.abs(dy) > Math.max(DRAG, Math.abs(dx)),
    onPanResponderGrant: () => {
      start = offset;
    },
    onPanResponderMove: (_event, { dy }) => move(start - dy, false),
    onPanResponderRelease: (_event, { dy, vy }) => move(start - dy - RUN * vy, true),
  });
  return {
    handlers: panHandlers,
    /** Takes what scrolls the list on show. */
    leadTo: (list: ScrollTo) => {
      scrollTo = list;
    },
    setOffset: (now: number) => {
      offset = now;
    },
  };
}
