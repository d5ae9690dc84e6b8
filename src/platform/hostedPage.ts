import { openAuthSessionAsync } from 'expo-web-browser';
import { settings } from '@/constants/settings';
import { isIos } from './os';

/** Where a page of another service leads back to the app. */
export const returnAddress = isIos
  ? settings.IOS_OAUTH_REDIRECT_URL
  : settings.ANDROID_OAUTH_REDIRECT_URL;

/**
 * Shows a page of another service over the app until it leads back to `returnAddress`, and gives the whole address that
 * it leads to; null when the member closes the page.
 */
export async function visitHostedPage(address: string): Promise<string | null> {
  try {
    const end = await openAuthSessionAsync(address, returnAddress, {
      preferEphemeralSession: true,
      enableBarCollapsing: true,
    });
    return end.type === 'success' ? end.url : null;
  } catch {
    return null;
  }
}
