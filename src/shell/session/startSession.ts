import { NavigationScreens } from '@/constants/routes';
import { getNutritionSettings } from '@/nutrition/api/nutritionSettings';
import { updateGuideWeekNumber } from '@/programs/api/updateGuideWeekNumber';
import { Analytics } from '@/services/analytics/Analytics';
import { onSessionEnd } from '@/services/api/sessionEnd';
import { tokenStore } from '@/services/api/tokenStore';
import { appState } from '@/services/appState';
import { saveProfileData, updateUserProfile } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import { identifyAppUser } from '@/services/session/identifyAppUser';
import { initApi } from '@/services/session/initApi';
import { makeRoomFor } from '@/services/session/makeRoomFor';
import { linkGate } from '../links/linkGate';
import { NavigationService } from '../navigation/NavigationService';
import { goToOnboardingForNewWebUsers } from '../navigation/openers';
import { handleStartUpError } from './handleStartUpError';
import { leaveEndedSession } from './leaveEndedSession';
import { loadMemberData } from './loadMemberData';
import { replayOfflineWork } from './replayOfflineWork';

type User = Partial<UserProfile>;

type SessionStart = {
  isNewUser?: boolean;
  /** She has just logged in with her e-mail address. */
  onUserLogin?: boolean;
  /** The credential comes from the identity service. */
  isCognito?: boolean;
};

/**
 * Makes a running session out of a credential and its member, and leads to its first screen. Failures
 * are shown to the member; it never fails itself.
 */
export async function startSession(
  credential: string,
  user?: User,
  start: SessionStart = {},
): Promise<void> {
  const { isNewUser = false, onUserLogin = false, isCognito = false } = start;
  const { dispatch, getState } = appState();
  const { session } = tokenStore;
  const hasLeft = () => session !== tokenStore.session;
  const member = isMember(user) ? user : undefined;
  // A running workout is led to its end first.
  onSessionEnd(() => linkGate.passSessionEnd(leaveEndedSession));

  try {
    const facts = { id: member?.id, isNewUser, onUserLogin };
    Analytics.track('Starting new app session', facts, false, true, false);
    if (member) {
      // Before the new credential is stored, or what the last member left would be sent with it.
      await makeRoomFor(member.id);
      // For the case that the server does not tell more of her now.
      dispatch(saveProfileData(member));
    }
    await identifyAppUser(member, isNewUser, getState().offlineData.diet ?? undefined);
    await initApi(credential, member, isCognito);
  } catch (error) {
    Analytics.trackError('Init Error On Session Start', { error });
    handleStartUpError(error);
  }

  try {
    await loadMemberData(Boolean(member));
    const { profileData: loaded } = getState().offlineData;
    if (isMember(loaded) && loaded.id !== member?.id) {
      // The credential belongs to somebody whom this device did not know.
      return startSession(credential, loaded, start);
    }
    // Not before: a member from the web has no token for the fitness API until she is introduced.
    dispatch(getNutritionSettings());
    updateGuideWeekNumber();
  } catch (error) {
    Analytics.trackError('Initial Data Fetch Error', { error });
    if (hasLeft() || !handleStartUpError(error)) return;
  }
  if (hasLeft()) return;
  // What she left here unsent when she signed out.
  replayOfflineWork();
  openFirstScreen(getState().offlineData.profileData, isNewUser);
}

const isMember = (user: User | undefined): user is UserProfile => Boolean(user?.id && user.email);

function openFirstScreen(member: User, isNewUser: boolean) {
  if (!member.id && !isNewUser) {
    NavigationService.navigate(NavigationScreens.LANDING);
  } else if (member.launch_onboarding) {
    // Should it fail, the next start leads her there again.
    appState()
      .dispatch(updateUserProfile({ launch_onboarding: false }))
      .catch(() => {});
    goToOnboardingForNewWebUsers(NavigationService);
  } else {
    NavigationService.navigate(NavigationScreens.DASHBOARD);
  }
}
