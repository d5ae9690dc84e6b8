import { getTrainers } from '@/programs/api/trainers';
import { appState } from '@/services/appState';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { getContentData } from '@/services/profile/getContentData';
import { getMacrosData } from '@/services/profile/getMacrosData';
import { getUserProfile } from '@/services/profile/profile';
import { endPushMessages, startPushMessages } from '@/services/push/pushMessages';

/** Loads what every screen of a session counts on. Fails with the first call that fails. */
export async function loadMemberData() {
  const { dispatch } = appState();
  reportTraining().catch(() => {});

  endPushMessages();
  await startPushMessages();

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
