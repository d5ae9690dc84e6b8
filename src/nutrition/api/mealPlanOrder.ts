import type { NUTRITION_EATING_TIME } from '@/constants/contentModel';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'mealplan-order';

/** The eating times in the order that the member gave them; nothing before she did, or when it can't be read. */
export async function getMealPlanOrdering(): Promise<NUTRITION_EATING_TIME[] | undefined> {
  try {
    const order = JSON.parse((await keyValueStore.getItem(KEY)) ?? '');
    return Array.isArray(order) ? order : undefined;
  } catch {
    return undefined;
  }
}

export function saveMealPlanOrdering(eatingTimes: readonly NUTRITION_EATING_TIME[]) {
  void keyValueStore.setItem(KEY, JSON.stringify(eatingTimes));
}
