/*
 * Loads the stored water and the target once, then keeps both in state and answers with the day
 * that the clock points to. A change builds the new day from the old one, stores it without
 * waiting and sets the state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNow } from '@/components/hooks/useNow';
import { messagingService } from '@/platform/messagingService';
import { ageOf } from '@/profile/calories/calorieForm';
import { Analytics } from '@/services/analytics/Analytics';
import { getMacrosData } from '@/services/profile/macrosData';
import { useProfileData } from '@/services/profile/useProfileData';
import { newWaterDay, withWater } from '../rules/waterDay';
import { waterTarget } from '../rules/waterTarget';
import { dayName, readWater, type StoredWater, saveWater } from './waterStorage';

/**
 * `changedAt` is the time of the last change here, and 0 after loading.
 */
type Water = StoredWater & { targetL?: string; changedAt: number };

/**
 * A day without an entry under its name starts afresh, which is how the reset comes about.
 * `targetL` counts only then; a stored day is given as it is.
 */
const dayOf = ({ days, resetTime, targetL }: Water, moment: number) =>
  days[dayName(moment, resetTime)] ?? newWaterDay(targetL);

/** What the member drinks today. The device alone knows it, and a new day begins at nothing. */
export function useWaterTracker() {
  const now = useNow();
  const { date_of_birth } = useProfileData();
  const [water, setWater] = useState<Water>();

  // An effect event reads the current birth date and time without making the effect depend on
  // them, so the effect runs on mount alone.
  const load = useEffectEvent(async () => {
    // Without the macros the target is worked out from an empty profile, and the stored water
    // still shows.
    const [macros, stored] = await Promise.all([getMacrosData().catch(() => null), readWater()]);
    const targetL = waterTarget(macros?.profile ?? {}, Number(ageOf(date_of_birth, now)));
    setWater({ ...stored, targetL, changedAt: 0 });
  });
  useEffect(() => {
    load();
  }, []);

  /** Gives the day as it was before. */
  const change = (held: Water, litres: number) => {
    const { resetTime, targetL } = held;
    const changedAt = Date.now();
    // Read at the time of the press, not at `now`, which may lag behind it. For the same reason
    // `today` takes the later of the two: just after midnight the change would otherwise be looked
    // up under yesterday's name and seem lost.
    const before = dayOf(held, changedAt);
    const name = dayName(changedAt, resetTime);
    // Only this day is kept, so any earlier one is dropped with the first change.
    const days = { [name]: withWater(before, litres) };
    saveWater({ days, resetTime });
    setWater({ days, resetTime, targetL, changedAt });
    return before;
  };

  return {
    /** Missing for a moment, until the device has told it. */
    today: water && dayOf(water, Math.max(now, water.changedAt)),
    addWater: (litres: number) => {
      if (!water) return;
      const { currentL, targetL } = change(water, litres);
      const sum = currentL + litres;
      Analytics.increment('Total Water Consumed', litres);
      messagingService.logCustomEvent('Water Added', {});
      Analytics.track(sum > Number(targetL) ? 'Hit Water Target' : 'Water Added', {
        'Amount Added': litres,
        'Previous Water Level': currentL,
        'New Water Level': sum,
        'Target Water Level': targetL,
      });
    },
    removeWater: (litres: number) => water && change(water, -litres),
  };
}
