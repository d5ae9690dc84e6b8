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

/** Where the app can be rated. */
export function storePage({ AppleAppID, GooglePackageName, fallbackPlatformURL }: RateOptions) {
  if (!isIos) return `https://play.google.com/store/apps/details?id=${GooglePackageName}`;
  return AppleAppID ? `https://apps.apple.com/app/id${AppleAppID}` : fallbackPlatformURL;
}
