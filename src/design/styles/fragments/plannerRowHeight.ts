/** How tall a planner row is: twelve rows fit the screen, unless they would get too low to press. */
export function plannerRowHeight(screenHeight: number, em: (size: number) => number) {
  const natural = em(4.5);
  if (screenHeight / natural >= 12) return natural;
  return Math.max(screenHeight / 12, em(3.5));
}
