import { APP_TITLE } from '../appTitle';

/** What a sheet tells when the device goes offline. */
export const OfflineSheetText = {
  /** In analytics. */
  POPUP_NAME: 'Offline',
  IS_OFFLINE: `${APP_TITLE} is offline`,
  CONNECT: 'Turn on mobile data or connect to wifi',
  GO_TO_SAVED_WORKOUTS: 'Or go to saved workouts',
} as const;
