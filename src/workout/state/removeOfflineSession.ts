import { TrackingServices } from '@/services/customerData/TrackingServices';
import { removeSession } from '@/store/offlineData/savedSessions';

/** Deletes a workout that the member has saved for offline use. */
export function removeOfflineSession(workoutId: number | string) {
  const { Mparticle } = TrackingServices;
  Mparticle.incrementAttribute(Mparticle.USER_ATTRIBUTES.TotalSavedWorkouts, -1);
  return removeSession(workoutId);
}
