// Lines as Phosphor draws them, 16 wide with round ends on a grid of 256, as outlines that can be filled.
type Point = [x: number, y: number];

const HALF = 8;

export const line = (...points: Point[]) =>
  points
    .slice(1)
    .map((end, index) => segment(points[index] as Point, end))
    .join('');

function segment([x1, y1]: Point, [x2, y2]: Point) {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const dx = ((y2 - y1) / length) * HALF;
  const dy = ((x1 - x2) / length) * HALF;
  return (
    `M${at(x1 + dx, y1 + dy)}A8 8 0 0 0 ${at(x1 - dx, y1 - dy)}` +
    `L${at(x2 - dx, y2 - dy)}A8 8 0 0 0 ${at(x2 + dx, y2 + dy)}Z`
  );
}

/** Part of a circle, clockwise between two angles in degrees; 0 points to the right. */
export function arc([x, y]: Point, radius: number, from: number, to: number) {
  const on = (angle: number, r: number) => {
    const radians = (angle * Math.PI) / 180;
    return at(x + r * Math.cos(radians), y + r * Math.sin(radians));
  };
  const [inner, outer] = [radius - HALF, radius + HALF];
  const isLarge = to - from > 180 ? 1 : 0;
  return (
    `M${on(from, inner)}A${inner} ${inner} 0 ${isLarge} 1 ${on(to, inner)}A8 8 0 0 0 ${on(to, outer)}` +
    `A${outer} ${outer} 0 ${isLarge} 0 ${on(from, outer)}A8 8 0 0 0 ${on(from, inner)}Z`
  );
}

export const circle = (centre: Point, radius: number) =>
  arc(centre, radius, 0, 180) + arc(centre, radius, 180, 360);

const at = (x: number, y: number) => `${Number(x.toFixed(2))} ${Number(y.toFixed(2))}`;
