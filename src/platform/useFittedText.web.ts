import { useState } from 'react';
import type { LayoutChangeEvent, TextStyle } from 'react-native';

/** How small the letters may become. */
const SMALLEST = 0.7;

/** Props for a text on one line, whose letters become smaller where it has too little room. */
export function useFittedText() {
  const [scale, setScale] = useState(1);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { target } = nativeEvent as unknown as { target: HTMLElement };
    const text = document.createRange();
    text.selectNodeContents(target);
    // `scrollWidth` is a whole number, and a part of a point is enough to end the text in dots.
    const room = target.getBoundingClientRect().width / text.getBoundingClientRect().width;
    setScale(room < SMALLEST ? 1 : Math.min(1, room));
  };
  const smaller: TextStyle = {
    overflow: 'visible',
    transformOrigin: 'left',
    transform: [{ scale }],
  };
  return { onLayout, style: scale < 1 ? smaller : undefined };
}
