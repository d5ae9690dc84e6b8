import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openExternal } from './openExternal';
import { isIos } from './os';

export type RateOptions = {
  AppleAppID: string;
  GooglePackageName: string;
  /** Where the phone has no prompt to show. */
  openAppStoreIfInAppFails: boolean;
  fallbackPlatformURL: string;
};

/** Asks the member to rate the app, without leaving it if the phone can do that. */
export async function askForReview(options: RateOptions) {
  if (await isAvailableAsync()) {
    await requestReview();
  } else if (options.openAppStoreIfInAppFails) {
    await openExternal(storePage(options));
  }
}

function storePage({ AppleAppID, GooglePackageName, fallbackPlatformURL }: RateOptions) {
  if (!isIos) return `https://play.google.com/store/apps/details?id=${GooglePackageName}`;
  return AppleAppID ? `https://apps.apple.com/app/id${AppleAppID}` : fallbackPlatformURL;
}
