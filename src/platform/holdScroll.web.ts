/**
 * Keeps the page still under a finger while something on it is dragged. A browser decides at the first touch whom it
 * will ask, so this has to run before that. Gives the function that ends it.
 */
export function holdScroll(isHeld: () => boolean) {
  const keep = (event: TouchEvent) => {
    if (isHeld() && event.cancelable) event.preventDefault();
  };
  window.addEventListener('touchmove', keep, { passive: false });
  return () => window.removeEventListener('touchmove', keep);
}
