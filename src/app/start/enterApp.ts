import { NavigationScreens } from '@/constants/routes';
import type { IntroSlide } from '@/onboarding/data/introSlides';
import { appState } from '@/services/appState';
import { getCredendials } from '@/services/session/getCredendials';
import { NavigationService } from '@/shell/navigation/NavigationService';
import { startSession } from '@/shell/session/startSession';

/** Leads from the first screen into the session of the member, or to the landing screen. */
export async function enterApp(introSlides: IntroSlide[]) {
  const credential = await getCredendials();
  if (credential) {
    await startSession(credential, appState().getState().offlineData.profileData);
  } else {
    NavigationService.navigate(NavigationScreens.LANDING, { introSlides });
  }
}
