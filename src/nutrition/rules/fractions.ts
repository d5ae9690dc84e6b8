import { roundToThree } from '@/helpers/numbers';

const SPOON_FRACTIONS = { '1/8': 0.125, '1/4': 0.25, '1/3': 0.333, '1/2': 0.5 };

/** The fraction that a spoon picker shows beside the whole part; "-" for none. */
export function floatingToFrac(amount: number) {
  const part = roundToThree(amount % 1);
  if (part <= 0) return '-';
  return Object.entries(SPOON_FRACTIONS).find(([, value]) => part <= value)?.[0] ?? '-';
}

export const fracToFloating = (fraction: string) =>
  new Map(Object.entries(SPOON_FRACTIONS)).get(fraction) ?? 0;

/** "1 1/2" for halves, thirds, quarters and eighths, decimals for anything else. */
export function mixedFraction(amount: number) {
  const denominator = [1, 2, 3, 4, 8].find(
    (parts) => Math.abs(amount * parts - Math.round(amount * parts)) < 0.005,
  );
  if (!denominator) return String(roundToThree(amount));
  const parts = Math.round(amount * denominator);
  const whole = Math.floor(parts / denominator);
  const rest = parts % denominator;
  return [whole || !rest ? whole : '', rest ? `${rest}/${denominator}` : ''].join(' ').trim();
}
