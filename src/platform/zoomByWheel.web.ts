import type { WheelEvent } from 'react';

/** How far a wheel turns, in points, for a picture to become e times as large. */
const TURN = 500;

/** For a view: lets a mouse's wheel enlarge what it holds as two fingers do. `focus` counts from the view's middle. */
export const byWheel = (zoom: (factor: number, focus: { x: number; y: number }) => void) => ({
  onWheel: ({ currentTarget, clientX, clientY, deltaY }: WheelEvent) => {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    const focus = { x: clientX - left - width / 2, y: clientY - top - height / 2 };
    zoom(Math.exp(-deltaY / TURN), focus);
  },
});
