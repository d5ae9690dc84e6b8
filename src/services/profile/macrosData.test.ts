/*
 * Takes one device through clearing, saving and clearing again; each step relies on what the one
 * before it stored.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { clearMacrosData, getMacrosAndDietType, getMacrosData, saveMacrosData } from './macrosData';

const record = {
  profile: { weight: '61', goal: ['Lose Weight'] },
  macros: { calories: 1600, fat: 46, carbs: 180, protein: 112 },
  calories: 1600,
};

test('an old record is cleared once; the next one stays, and comes back as it was saved', async () => {
  expect(await getMacrosData()).toBeNull();
  // This is not JSON, so getMacrosData would throw if the clearing left it there.
  await keyValueStore.setItem('MacrosDataKey', 'from an earlier release');

  await clearMacrosData();
  // clearMacrosData does not await its removal; this turn of the event loop lets the removal and
  // the flag finish.
  await new Promise(setImmediate);
  expect(await getMacrosData()).toBeNull();

  await saveMacrosData(record);
  await clearMacrosData();
  await new Promise(setImmediate);
  expect(await getMacrosData()).toEqual(record);
  expect(await getMacrosAndDietType()).toEqual([
    ['MacrosDataKey', JSON.stringify(record)],
    ['DietTypeKey', null],
  ]);
});
