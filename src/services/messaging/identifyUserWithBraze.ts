import { feUnitTypeFormat } from '@/helpers/units';
import { keyValueStore } from '@/platform/keyValueStore';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { getMacrosData } from '@/services/profile/macrosData';
import type { UserProfile } from '@/services/profile/UserProfile';
import { setBrazeEmailPreference } from './subscriptions';

/** The ids of the members whose profile was filled in from this device. */
const FILLED_IN_KEY = 'INIT_WITH_BRAZE';

/** Hands the messaging service over to the member, and fills in her profile there the first time. */
export async function identifyUserWithBraze(member: UserProfile, dietType?: string | null) {
  messagingService.changeUser(String(member.id));
  const filledIn = await readFilledIn();
  if (filledIn.includes(member.id)) return;

  fillInProfile(member);
  if (dietType) messagingService.setAttribute('Diet Type', feUnitTypeFormat(dietType));
  setGoal();
  try {
    await keyValueStore.setItem(FILLED_IN_KEY, JSON.stringify([...filledIn, member.id]));
  } catch (error) {
    Analytics.trackError('Error while setting INIT_WITH_BRAZE', error);
  }
}

async function readFilledIn(): Promise<unknown[]> {
  try {
    const ids = JSON.parse((await keyValueStore.getItem(FILLED_IN_KEY)) ?? '');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

function fillInProfile(member: UserProfile) {
  if (member.first_name) messagingService.setFirstName(member.first_name);
  if (member.last_name) messagingService.setLastName(member.last_name);
  messagingService.setEmail(member.email);

  const [year, month, day, ...others] = (member.date_of_birth ?? '').split('-').map(Number);
  if (year && month && day && !others.length) messagingService.setDateOfBirth(year, month, day);
  setBrazeEmailPreference({ subscribed: member.marketing_emails });
}

/** The record of the calorie calculator may be missing or damaged; then she has no goal yet. */
async function setGoal() {
  const record = await getMacrosData().catch(() => null);
  const [goal] = record?.profile?.goal ?? [];
  if (goal) messagingService.setAttribute('Goal', goal);
}
