import { APP_TITLE } from '../appTitle';

export const RateAppText = {
  /** In analytics. */
  POPUP_NAME: 'Rate App',
  TITLE: `Enjoying ${APP_TITLE}?`,
  recommend: (store: 'App' | 'Play') =>
    `Recommend ${APP_TITLE} to others by leaving us a review in the ${store} Store!`,
} as const;
