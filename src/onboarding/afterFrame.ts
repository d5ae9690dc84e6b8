/** Calls back once the next frame is on the screen, for what need not hold it up. Gives a way to call that off. */
export function afterFrame(callback: () => void) {
  // The frame is painted when the one after it begins.
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(callback);
  });
  return () => cancelAnimationFrame(frame);
}
