import { openAuthSessionAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import { settings } from '@/constants/settings';
import { ONE_MINUTE } from '@/constants/time';
import { within } from '@/helpers/within';
import { isIos } from './os';

const LONGEST_VISIT = 5 * ONE_MINUTE;

/** Where a page of another service leads back to the app. */
export const returnAddress = isIos
  ? settings.IOS_OAUTH_REDIRECT_URL
  : settings.ANDROID_OAUTH_REDIRECT_URL;

/**
 * Shows a page of another service over the app until it leads back to `returnAddress`, and gives the whole address that
 * it leads to; null when the member closes the page. Anybody can lead there: only what `isAnswer` counts. The page of
 * `before` has to lead back first.
 */
export async function visitHostedPage(
  address: string,
  isAnswer: (reached: string) => boolean = () => true,
  before?: string,
): Promise<string | null> {
  if (before) {
    await visitHostedPage(before);
    await appInFront();
  }
  let end = () => {};
  const answer = new Promise<string>((resolve) => {
    const links = Linking.addEventListener('url', ({ url }) => isAnswer(url) && resolve(url));
    end = () => links.remove();
  });
  try {
    const visit = await openAuthSessionAsync(address, returnAddress, {
      preferEphemeralSession: true,
      enableBarCollapsing: true,
    });
    if (visit.type !== 'success') return null;
    if (isAnswer(visit.url)) return visit.url;
    // On Android another app has led here, and the page is still open.
    return isIos ? null : ((await within(LONGEST_VISIT, answer)) ?? null);
  } catch {
    return null;
  } finally {
    end();
  }
}

/** Android tells of an address that leads back before it brings the app to the front. Until then no other page opens. */
const appInFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });
