import { type ReactNode, useEffect } from 'react';
import { isSecondTap } from './secondTap';

/** A browser recognises gestures anywhere. This only keeps second taps from what has just appeared. */
export function GestureRoot({ children }: { children: ReactNode }) {
  useEffect(() => {
    window.addEventListener('click', refuseSecond, true);
    return () => window.removeEventListener('click', refuseSecond, true);
  }, []);
  return children;
}

/** A mouse counts its presses, and the keyboard has none. A finger may come down elsewhere the second time. */
function refuseSecond(click: MouseEvent) {
  const { detail, pointerType } = click as PointerEvent;
  const isFirst = detail === 0 || (detail === 1 && pointerType === 'mouse');
  if (isFirst || !isSecondTap()) return;
  click.stopPropagation();
  click.preventDefault();
}
