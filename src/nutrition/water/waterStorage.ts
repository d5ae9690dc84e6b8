import { format } from 'date-fns/format';
import { set } from 'date-fns/set';
import { type Moment, toDate } from '@/helpers/dates';
import { keyValueStore } from '@/platform/keyValueStore';
import type { WaterDay } from '../rules/waterDay';

const DAYS = 'WATER_TRACKING_DATA_KEY';
const RESET_TIME = 'WATER_TRACKING_RESET_TIME_KEY';

/** What the device keeps: one day, under its name. */
export type StoredWater = {
  /** The time of the day in that name. */
  resetTime: { h: number; m: number; s: number };
  days: Record<string, WaterDay>;
};

/** "Thursday, December 17, 2026 12:00 AM" */
export const dayName = (moment: Moment, { h, m, s }: StoredWater['resetTime']) =>
  format(set(toDate(moment), { hours: h, minutes: m, seconds: s }), 'EEEE, MMMM d, yyyy h:mm a');

export async function readWater(): Promise<StoredWater> {
  try {
    const [days, resetTime] = await Promise.all([DAYS, RESET_TIME].map(keyValueStore.getItem));
    if (days && resetTime) {
      const stored = { days: JSON.parse(days), resetTime: JSON.parse(resetTime) };
      if (stored.days && stored.resetTime) return stored;
    }
  } catch {
    // She begins anew.
  }
  return { days: {}, resetTime: { h: 0, m: 0, s: 0 } };
}

/** Nobody waits for it, and she can do nothing about a failure. */
export function saveWater({ days, resetTime }: StoredWater) {
  Promise.all([
    keyValueStore.setItem(DAYS, JSON.stringify(days)),
    keyValueStore.setItem(RESET_TIME, JSON.stringify(resetTime)),
  ]).catch(() => {});
}
