import { NavigationScreens } from '@/constants/routes';
import type { IntroSlide } from '@/onboarding/api/introSlides';
import { appState } from '@/services/appState';
import { getCredendials } from '@/services/session/getCredendials';
import { NavigationService } from '@/shell/navigation/NavigationService';
import { startSession } from '@/shell/session/startSession';
import { loadScreenAhead } from '../navigation/routes/registry';
import { screens } from '../navigation/routes/screens';

/** The credential of the member, if there is one. Her first screen is fetched while the start goes on. */
export async function whoEnters() {
  const credential = await getCredendials();
  if (credential) loadScreenAhead(screens.Dashboard);
  return credential;
}

/** Leads from the first screen into the session of the member, or to the landing screen. */
export async function enterApp(credential: string | null, introSlides: IntroSlide[]) {
  if (credential) {
    await startSession(credential, appState().getState().offlineData.profileData);
  } else {
    NavigationService.navigate(NavigationScreens.LANDING, { introSlides });
  }
}
