/** A drag goes at least so many times as far up or down as it goes sideways. */
const STEEPNESS = 1.1;

/**
 * What a finger does that has gone so far, in points: up or down it drags the workout, sideways it scrolls the day.
 * Undefined while that is not clear yet.
 */
export function fingerIntent(x: number, y: number) {
  'worklet';
  const [aside, along] = [Math.abs(x), Math.abs(y)];
  if (along > 5 && along > STEEPNESS * aside) return 'drag';
  return aside >= 10 ? 'scroll' : undefined;
}
