/*
 * Checks how permission statuses are summed up and that store failures are reported. Some tests
 * use the platform's store as it is, others replace one of its methods, and `restoreAllMocks` puts
 * it back after each.
 */
import { healthStore } from '@/platform/healthStore';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { HealthKitService } from './HealthKitService';

const WORKOUTS = 'HKWorkoutTypeIdentifier';
const reports = hearOutsideCalls('error reports');
beforeEach(() => {
  reports.length = 0;
});
afterEach(() => jest.restoreAllMocks());

test('saving workouts is allowed once the member was asked', async () => {
  // Has to run before `init`, which changes the status from undetermined to authorized.
  expect(await HealthKitService.checkRequiredPermit('', WORKOUTS)).toMatchObject({
    w: false,
    hasNewWrite: true,
  });
  expect(await HealthKitService.init()).toEqual({
    options: { permissions: { read: [WORKOUTS], write: [WORKOUTS] } },
  });
  expect(await HealthKitService.checkPermissionToSaveWorkout()).toBe(true);
});

test.each([
  ['refused', [1], { w: false, hasNewWrite: false }],
  ['partly new', [2, 0], { w: false, hasNewWrite: true }],
  ['nothing asked', [], { w: true, hasNewWrite: false }],
])('permissions: %s', async (_what, statuses, summary) => {
  // The statuses serve as type names, and the mock turns each name back into its number. So ['2',
  // '0'] yields statuses 2 and 0, in that order.
  const types = statuses.map(String);
  jest.spyOn(healthStore, 'writePermission').mockImplementation(async (type) => Number(type));
  expect(await HealthKitService.checkRequiredPermit([], types)).toEqual({ ...summary, read: [] });
});

test('a store that fails allows nothing, and both steps report it', async () => {
  jest.spyOn(healthStore, 'writePermission').mockRejectedValue(new Error('Locked'));
  expect(await HealthKitService.checkPermissionToSaveWorkout()).toBe(false);
  // One write type gives one report from the single check, followed by one from the summary.
  expect(reports.map(({ args }) => args[0])).toEqual([
    'E: HealthKit getAuthStatus',
    'E: checkRequiredPermit - Unable to resolve all permit',
  ]);
});

test('a workout that cannot be saved fails for the caller too', async () => {
  jest.spyOn(healthStore, 'saveWorkout').mockRejectedValue(new Error('Full'));
  const workout = { type: 11, startDate: '2025-03-01T10:00:00Z', endDate: '2025-03-01T10:30:00Z' };
  await expect(HealthKitService.saveWorkout(workout)).rejects.toThrow('Full');
  expect(reports[0]?.args[0]).toBe('E: Unable To Save Workout');
});
