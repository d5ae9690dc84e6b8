import type { NUTRITION_EATING_TIME } from '@/constants/contentModel';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'mealplan-order';

/** The eating times in the order that the member gave them; nothing before she did. */
export async function getMealPlanOrdering(): Promise<NUTRITION_EATING_TIME[] | undefined> {
  const stored = await keyValueStore.getItem(KEY);
  return stored ? JSON.parse(stored) : undefined;
}

export function saveMealPlanOrdering(eatingTimes: readonly NUTRITION_EATING_TIME[]) {
  void keyValueStore.setItem(KEY, JSON.stringify(eatingTimes));
}
