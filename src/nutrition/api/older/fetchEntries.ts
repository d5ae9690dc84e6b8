import type { FetchOptions } from '@/services/api/ApiClient';
import { fetchList } from '@/services/api/fetchList';
import type { LegacyMealPlanMeal } from '../../state/LegacyMealPlanMeal';

/** Meals by the times of the day that they are for. An entry whose meal has gone is left out. */
export const fetchEntries = (address: string, options?: FetchOptions) =>
  fetchList<LegacyMealPlanMeal>(address, {
    ...options,
    check: (entry) => (entry.meal ? entry : null),
  });
