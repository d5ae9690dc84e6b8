import type { MacrosRecord } from '@/helpers/nutritionRecords';
import { keyValueStore } from '@/platform/keyValueStore';

/** Null until she has used the calculator. */
export async function getMacrosData(): Promise<MacrosRecord | null> {
  const text = await keyValueStore.getItem('MacrosDataKey');
  return text ? JSON.parse(text) : null;
}
