/** Calls back once the next frame is on the screen, for what need not hold it up. Gives a way to call that off. */
export function afterFrame(callback: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(callback);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
