import type { TrainerName } from '@/helpers/trainers';
import { keyValueStore } from '@/platform/keyValueStore';
import { Analytics } from '@/services/analytics/Analytics';
import { setUserTrainerOnBrazeAndMixpanel } from '@/services/messaging/attributes';

/** E-mail addresses of the members whose trainer was reported from this device. */
const TRAINERS_SET_FOR_USERS = 'TRAINERS_SET_FOR_USERS';

export async function reportTrainerOnce(email: string, trainer: TrainerName) {
  try {
    const stored = await keyValueStore.getItem(TRAINERS_SET_FOR_USERS);
    const reported: string[] = stored ? JSON.parse(stored) : [];
    if (reported.includes(email)) return;
    await keyValueStore.setItem(TRAINERS_SET_FOR_USERS, JSON.stringify([...reported, email]));
    setUserTrainerOnBrazeAndMixpanel(trainer);
  } catch (error) {
    Analytics.trackError('Error while setting TRAINERS_SET_FOR_USERS', error);
  }
}
