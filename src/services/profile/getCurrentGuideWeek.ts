/*
 * Asks the server for the next workout and hands its week number to analytics, the customer-data
 * service and the store. It throws when the answer has no data.
 */
import { Analytics } from '@/services/analytics/Analytics';
import { api } from '@/services/api/clients';
import { USER_ATTRIBUTES } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { storeCurrentGuideWeek } from '@/store/offlineData/training';
import type { AppDispatch } from '@/store/store';

/** The week that the member has reached in her program, if she has one. */
export const getCurrentGuideWeek = () => async (dispatch: AppDispatch) => {
  const [error, response] = await api.fetch<{ week_number?: number | null } | null>(
    '/users/workouts/next-workout/',
  );
  if (!response?.data) throw error;

  const week = response.data.week_number ?? undefined;
  // Compared with undefined rather than tested for truth, so a week 0 would be tracked too.
  if (week !== undefined) {
    Analytics.registerSuperProperties({ 'Guide Week Number': week });
    Analytics.set({ 'Guide Week Number': week });
    TrackingServices.Mparticle.setProfileAttributesAndSuperProperties({
      [USER_ATTRIBUTES.ProgramWeekNumber]: week,
    });
  }
  // Dispatched without a week as well, so an earlier one does not linger.
  dispatch(storeCurrentGuideWeek(week));
  return week;
};
