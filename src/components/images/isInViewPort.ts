type Size = { width: number; height: number };
export type Frame = Size & { left: number; top: number };

/** How far past the right and the lower edge of the window something may reach, in windows. */
const REACH = 1.25;

/** Whether a view has come into the window, or so close that it will soon be seen. */
export const isInViewPort = ({ left, top, width, height }: Frame, window: Size) => {
  const third = left + width / 3;
  return (
    top >= 0 && top + height <= REACH * window.height && third > 0 && third <= REACH * window.width
  );
};
