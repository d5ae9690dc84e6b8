import type { ValueOf } from '../valueOf';

export const Currency = {
  CAD: 'CAD',
  GBP: 'GBP',
  EUR: 'EUR',
  AUD: 'AUD',
  USD: 'USD',
} as const;
export type Currency = ValueOf<typeof Currency>;
