import { settings } from './settings';

/** Shown for a workout without a picture. Empty: the picture that the app ships. */
export const IMG_WORKOUT_PLACEHOLDER = settings.WORKOUT_PLACEHOLDER_URL;

export const APP_LINKS = {
  privacy: settings.PRIVACY_URL,
  terms: settings.TERMS_URL,
  support: settings.SUPPORT_URL,
} as const;
