import { keyValueStore } from '@/platform/keyValueStore';

/** What the member told the calorie calculator, and what it found. */
export type MacrosRecord = { profile?: { goal?: string[] } };

/** Null until she has used the calculator. */
export async function getMacrosData(): Promise<MacrosRecord | null> {
  const text = await keyValueStore.getItem('MacrosDataKey');
  return text ? JSON.parse(text) : null;
}
