import { within } from '@/helpers/within';
import { getTrainers } from '@/programs/api/trainers';
import { appState } from '@/services/appState';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { getContentData } from '@/services/profile/getContentData';
import { getMacrosData } from '@/services/profile/macrosData';
import { getUserProfile } from '@/services/profile/profile';
import { endPushMessages, startPushMessages } from '@/services/push/pushMessages';

/** In milliseconds. */
const LONGEST_WAIT = 6000;

/**
 * Loads what every screen of a session counts on. Fails with the first call that fails. A member whose profile is
 * there goes on after a while, and the rest follows when the network gives it.
 */
export async function loadMemberData(hasProfile: boolean) {
  reportTraining().catch(() => {});

  endPushMessages();
  await startPushMessages();

  const loading = loadFromServer();
  if (!hasProfile) return loading;
  const failure = loading.then(
    () => undefined,
    (error) => ({ error }),
  );
  const inTime = await within(LONGEST_WAIT, failure);
  if (inTime) throw inTime.error;
}

async function loadFromServer() {
  const { dispatch } = appState();
  await dispatch(getUserProfile());
  await dispatch(getTrainers());
  await dispatch(getContentData());
}

async function reportTraining() {
  const { savedSessions, nutritionSettings } = appState().getState().offlineData;
  const { Mparticle } = TrackingServices;
  Mparticle.setUserCalorieData({
    calorieRange: nutritionSettings.calorieRange?.id,
    dietType: nutritionSettings.dietType?.type,
    ...(await getMacrosData()),
  });
  Mparticle.setProfileAttributesAndSuperProperties({
    [Mparticle.USER_ATTRIBUTES.TotalSavedWorkouts]: Object.keys(savedSessions).length,
  });
}
