import { NavigationScreens } from '@/constants/routes';
import { getNutritionSettings } from '@/nutrition/api/nutritionSettings';
import { updateGuideWeekNumber } from '@/programs/api/updateGuideWeekNumber';
import { Analytics } from '@/services/analytics/Analytics';
import { appState } from '@/services/appState';
import { saveProfileData, updateUserProfile } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import { identifyAppUser } from '@/services/session/identifyAppUser';
import { initApi } from '@/services/session/initApi';
import { purgeOfflineData } from '@/store/rootReducer';
import { NavigationService } from '../navigation/NavigationService';
import { goToOnboardingForNewWebUsers } from '../navigation/openers';
import { handleStartUpError } from './handleStartUpError';
import { loadMemberData } from './loadMemberData';

type User = Partial<UserProfile>;

/**
 * Makes a running session out of a credential and its member, and leads to its first screen. Failures
 * are shown to the member; it never fails itself.
 */
export async function startSession(
  credential: string,
  user?: User,
  isNewUser = false,
  onUserLogin = false,
  isCognito = false,
) {
  const { dispatch, getState } = appState();
  const { profileData: stored, diet } = getState().offlineData;
  const member = isMember(user) ? user : undefined;
  const hasChanged = member && member.id !== stored.id;

  const introduce = async (somebody: UserProfile | undefined) => {
    await identifyAppUser(somebody, isNewUser, diet ?? undefined);
    await initApi(credential, somebody, isCognito);
  };

  try {
    const session = { id: member?.id, isNewUser, onUserLogin };
    Analytics.track('Starting new app session', session, false, true, false);
    // Before the new credential is stored, or what the last member left would be sent with it.
    if (hasChanged) dispatch(purgeOfflineData());
    await introduce(member);
  } catch (error) {
    Analytics.trackError('Init Error On Session Start', { error });
    await handleStartUpError(error);
  }

  try {
    // For the case that the server does not tell more of her now.
    if (hasChanged) dispatch(saveProfileData(member));
    await loadMemberData();

    const { profileData: loaded } = getState().offlineData;
    if (isMember(loaded) && loaded.id !== member?.id) {
      // A link from the web has signed in somebody whom this device did not know.
      if (stored.id) {
        dispatch(purgeOfflineData());
        dispatch(saveProfileData(loaded));
      }
      await introduce(loaded);
    }
    // Not before: a member from the web has no token for the fitness API until she is introduced.
    dispatch(getNutritionSettings());
    updateGuideWeekNumber();
  } catch (error) {
    Analytics.trackError('Initial Data Fetch Error', { error });
    if (!(await handleStartUpError(error))) return;
  }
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
