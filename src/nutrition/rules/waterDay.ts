/** What she has drunk on a day, as the device keeps it. */
export type WaterDay = {
  /** In litres; never more than the target. */
  currentL: number;
  /** In litres. One that was worked out for her is a text with two decimals. */
  targetL: number | string;
  /** How full the glass is. */
  percentageFilled: number;
  /** The latest change went past the target. */
  hitTarget: boolean;
  targetType: false;
};

export const newWaterDay = (targetL: number | string = 3): WaterDay => ({
  currentL: 0,
  targetL,
  percentageFilled: 0,
  hitTarget: false,
  targetType: false,
});

/** The day after so many litres more, or fewer with a negative number. */
export function withWater(day: WaterDay, litres: number): WaterDay {
  const target = Number(day.targetL);
  const sum = Math.max(day.currentL + litres, 0);
  const percentage = (100 * sum) / target;
  return {
    ...day,
    currentL: Math.min(sum, target),
    // A little more than the target may show.
    percentageFilled: percentage < 101 ? percentage : 100,
    hitTarget: sum > target,
  };
}

export const shareDrunk = ({ currentL, targetL }: WaterDay) =>
  Math.round((100 * currentL) / Number(targetL));
