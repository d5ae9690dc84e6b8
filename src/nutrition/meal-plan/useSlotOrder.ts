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
  const { data, failure } = useFetched(async () => {
    const order = await getUserMealPlanOrdering();
    return [null, { data: Array.isArray(order) ? order : [] }] as const;
  });
  const [changed, setChanged] = useState<NUTRITION_EATING_TIME[]>();

  const stored = failure ? [] : data;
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
