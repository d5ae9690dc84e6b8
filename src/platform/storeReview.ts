import { isAvailableAsync, requestReview } from 'expo-store-review';
import { openExternal } from './openExternal';
import { type RateOptions, storePage } from './storePage';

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
