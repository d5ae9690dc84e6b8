import type { MacrosRecord } from '@/helpers/nutritionRecords';
import { keyValueStore } from '@/platform/keyValueStore';
import { TrackingServices } from '@/services/customerData/TrackingServices';

const MACROS = 'MacrosDataKey';
const DIET_TYPE = 'DietTypeKey';
/** Of this device, not of a member. */
const FLUSHED = 'FLUSHED_MACROS_DATA';

/** Null until she has used the calculator. */
export async function getMacrosData(): Promise<MacrosRecord | null> {
  const text = await keyValueStore.getItem(MACROS);
  return text ? JSON.parse(text) : null;
}

export async function saveMacrosData(record: MacrosRecord) {
  TrackingServices.Mparticle.setUserCalorieData(record);
  await keyValueStore.setItem(MACROS, JSON.stringify(record));
}

export const removeMacrosData = () => keyValueStore.removeItem(MACROS);

/** Forgets what an earlier release kept, once for each device. Nobody waits for it. */
export async function clearMacrosData() {
  if (await keyValueStore.getItem(FLUSHED)) return;
  keyValueStore
    .removeItem(MACROS)
    .then(() => keyValueStore.setItem(FLUSHED, '1'))
    .catch(() => {});
}

export const saveDietType = (dietType: string) => keyValueStore.setItem(DIET_TYPE, dietType);

export const getDietType = () => keyValueStore.getItem(DIET_TYPE);

/** Both as they are stored, each with its key. */
export const getMacrosAndDietType = () =>
  Promise.all(
    [MACROS, DIET_TYPE].map(async (key) => [key, await keyValueStore.getItem(key)] as const),
  );
