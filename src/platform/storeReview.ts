import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openExternal } from './openExternal';
import { isIos } from './os';

export type RateOptions = {
  AppleAppID: string;
  GooglePackageName: string;
  /** Without leaving the app. */
  preferInApp: boolean;
  /** Where the phone has no prompt to show. */
  openAppStoreIfInAppFails: boolean;
  fallbackPlatformURL: string;
};

export const canAskForReview = true;

/** Asks the member to rate the app, without leaving it if the phone can do that. Tells whether it came to that. */
export async function askForReview(options: RateOptions) {
  if (options.preferInApp) {
    if (await showPrompt()) return true;
    if (!options.openAppStoreIfInAppFails) return false;
  }
  return openExternal(storePage(options));
}

async function showPrompt() {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
}

function storePage({ AppleAppID, GooglePackageName, fallbackPlatformURL }: RateOptions) {
  if (!isIos) return `https://play.google.com/store/apps/details?id=${GooglePackageName}`;
  return AppleAppID ? `https://apps.apple.com/app/id${AppleAppID}` : fallbackPlatformURL;
}
