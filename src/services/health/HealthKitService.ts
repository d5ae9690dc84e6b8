/*
 * Asks for health-store permissions, sums them up, and reads and saves workouts. Calls to the
 * store pass through `reported`, which records a failure and throws it again, so callers must
 * expect rejections. `checkRequiredPermit` is the exception: it turns a failure into a summary
 * that allows nothing. The lists of data types come from the app's constants.
 */
import { Constants } from '@/constants/appConstants';
import { healthStore } from '@/platform/healthStore';
import { Analytics } from '@/services/analytics/Analytics';

/** One data type of the health store, several, or '' for none. */
type DataTypes = string | readonly string[];

export type PermissionRequest = { permissions: { read: string[]; write: string[] } };
export type SavedWorkout = { type: number; startDate: string; endDate: string };

/** What the app may write: `w` all that was asked for, `hasNewWrite` when the member can still be asked. */
export type PermitSummary = { w: boolean; hasNewWrite: boolean; read: DataTypes };

const { appleHealthKitOptions: plan, iOSHealthPermit: permit } = Constants;
const features = Object.values(plan.features);

/**
 * Flattens single types and lists into one list and drops '' entries: '' with ['a', 'b'] gives
 * ['a', 'b'].
 */
const listOf = (...types: DataTypes[]) => types.flat().filter(Boolean);

/** The member's health data. Call it only where `canUseHealthKit` holds. */
export const HealthKitService = {
  /** Asks the member for all permissions that the app can use. */
  async init() {
    const options: PermissionRequest = {
      permissions: {
        read: listOf(...features.map(({ read }) => read), plan.miscRead),
        write: listOf(...features.map(({ write }) => write), plan.miscWrite),
      },
    };
    const { read, write } = options.permissions;
    await reported(healthStore.requestPermissions(read, write), (error) =>
      Analytics.trackError('E: HealthKit Init', error),
    );
    return { options };
  },

  async checkPermission(opt: PermissionRequest) {
    const { read, write } = opt.permissions;
    // `Promise.all` keeps the order, so each status stands at the index of its type, and one
    // rejection fails the whole check. `map` calls `writePermission` detached from the store, so
    // it must not rely on `this`.
    const statuses = await reported(Promise.all(write.map(healthStore.writePermission)), (error) =>
      Analytics.trackError('E: HealthKit getAuthStatus', error),
    );
    return { results: { permissions: { read, write: statuses } }, opt };
  },

  async checkRequiredPermit(read: DataTypes, write: DataTypes): Promise<PermitSummary> {
    try {
      // Each type is checked alone, so every result holds exactly one status, read at index 0
      // below. With no types, `every` is true and `some` is false: nothing asked counts as
      // allowed.
      const checks = await Promise.all(
        listOf(write).map((type) =>
          HealthKitService.checkPermission({ permissions: { read: [], write: [type] } }),
        ),
      );
      const statuses = checks.map(({ results }) => results.permissions.write[0]);
      return {
        w: statuses.every((status) => status === permit.AUTHORIZED),
        hasNewWrite: statuses.some((status) => status === permit.UNDETERMINED),
        read,
      };
    } catch (e) {
      // `checkPermission` has already reported the error itself; this second report adds which
      // types were wanted.
      Analytics.trackError('E: checkRequiredPermit - Unable to resolve all permit', {
        e,
        read,
        write,
      });
      // No throw here: the caller sees a refusal that asking again would not change.
      return { w: false, hasNewWrite: false, read };
    }
  },

  async checkPermissionToSaveWorkout() {
    const { read, write } = plan.features.WORKOUTS;
    // The read types are only handed back in the summary; the write types alone decide.
    const { w } = await HealthKitService.checkRequiredPermit(read, write);
    return w;
  },

  async getSamples(startDate: string, endDate: string, type: number) {
    const samples = healthStore.workouts(type, new Date(startDate), new Date(endDate));
    const results = await reported(samples, (err) =>
      Analytics.trackError('E: Unable to get samples', { err, startDate, endDate, type }),
    );
    return { results };
  },

  async saveWorkout(options: SavedWorkout) {
    const { type, startDate, endDate } = options;
    const saved = healthStore.saveWorkout(type, new Date(startDate), new Date(endDate));
    const results = await reported(saved, (err) =>
      Analytics.trackError('E: Unable To Save Workout', { err, options }),
    );
    return { results };
  },
};

/** The caller hears of a failure too. */
async function reported<Result>(answer: Promise<Result>, report: (error: unknown) => void) {
  try {
    // The `await` is needed: without it a rejection would leave the function without reaching the
    // catch.
    return await answer;
  } catch (error) {
    report(error);
    // `checkRequiredPermit` relies on this to reach its own catch.
    throw error;
  }
}
