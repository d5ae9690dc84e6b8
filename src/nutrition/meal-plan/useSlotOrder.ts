/*
 * Gives the order of the time slots and a way to change it. An order changed here is kept in state
 * and wins over the stored one, so the rows need not wait for the save.
 */
import { useState } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import type { NUTRITION_EATING_TIME } from '@/constants/contentModel';
import { Analytics } from '@/services/analytics/Analytics';
import { saveMealPlanOrdering } from '../api/mealPlanOrder';
import { inSlotOrder } from '../rules/mealSlots';
import { mealTypes, useMealPlans } from '../useMealPlans';

/** The time slots of a day in the member's own order; undefined until the device has told it. */
export function useSlotOrder() {
  const { getUserMealPlanOrdering } = useMealPlans();
  // Nothing stored becomes an empty list, which is truthy, so an order is still worked out below.
  const { data: stored } = useFetched(
    async () => [null, { data: (await getUserMealPlanOrdering()) ?? [] }] as const,
  );
  const [changed, setChanged] = useState<NUTRITION_EATING_TIME[]>();

  const order =
    changed ??
    (stored &&
      inSlotOrder(
        mealTypes.map((timeSlot) => ({ timeSlot })),
        stored,
      ).map(({ timeSlot }) => timeSlot));

  const reorder = (slots: NUTRITION_EATING_TIME[], moved: NUTRITION_EATING_TIME) => {
    Analytics.track('Reorder MealPlan TimeSlots', { 'Time Slot': moved });
    saveMealPlanOrdering(slots);
    setChanged(slots);
  };
  return { order, reorder };
}
