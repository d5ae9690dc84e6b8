/** The settings of this build. `.env.example` lists and explains them. */
export const settings = {
  API_URL: process.env.API_URL || 'http://localhost:4000/api',
  FITNESS_API_URL: process.env.FITNESS_API_URL || 'http://localhost:4000/fitness',
  CONFIG_ENV: process.env.CONFIG_ENV || 'dev',
  E2E_ACCOUNT: process.env.E2E_ACCOUNT || '',
  E2E_PASSWORD: process.env.E2E_PASSWORD || '',
  APP_NAME: process.env.APP_NAME || 'Rivazuru',

  WEBSITE_URL: process.env.WEBSITE_URL || 'https://rivazuru.example',
  PRIVACY_URL: process.env.PRIVACY_URL || 'https://rivazuru.example/privacy',
  TERMS_URL: process.env.TERMS_URL || 'https://rivazuru.example/terms',
  SUPPORT_URL: process.env.SUPPORT_URL || 'https://support.rivazuru.example',
  WORKOUT_PLACEHOLDER_URL: process.env.WORKOUT_PLACEHOLDER_URL || '',
  APPLE_APP_ID: process.env.APPLE_APP_ID || '',
  GOOGLE_PACKAGE_NAME: process.env.GOOGLE_PACKAGE_NAME || 'zevuvad.zavivezurapp',

  FIRST_COMPETITION_NAME: process.env.FIRST_COMPETITION_NAME || '',
  SECOND_COMPETITION_NAME: process.env.SECOND_COMPETITION_NAME || '',
  FINAL_COMPETITION_NAME: process.env.FINAL_COMPETITION_NAME || '',

  MIXPANEL_TOKEN: process.env.MIXPANEL_TOKEN || '',
  MPARTICLE_KEY: process.env.MPARTICLE_KEY || '',
  MPARTICLE_SECRET: process.env.MPARTICLE_SECRET || '',
  BRAZE_API_KEY: process.env.BRAZE_API_KEY || '',
  BRAZE_ENDPOINT: process.env.BRAZE_ENDPOINT || '',
  BUGSNAG_API_KEY: process.env.BUGSNAG_API_KEY || '',
  BRANCH_KEY: process.env.BRANCH_KEY || '',
  FIREBASE_ANDROID_FILE: process.env.FIREBASE_ANDROID_FILE || '',
  FIREBASE_IOS_FILE: process.env.FIREBASE_IOS_FILE || '',

  AMAZON_REGION: process.env.AMAZON_REGION || '',
  INDENTITY_POOL_ID: process.env.INDENTITY_POOL_ID || '',
  USER_POOL_ID: process.env.USER_POOL_ID || '',
  USER_POOL_WEB_CLIENT_ID: process.env.USER_POOL_WEB_CLIENT_ID || 'rivazuru-app',
  OAUTH_DOMAIN: process.env.OAUTH_DOMAIN || 'http://localhost:4000/identity',
  IOS_OAUTH_REDIRECT_URL: process.env.IOS_OAUTH_REDIRECT_URL || 'rivazuru://signed-in',
  ANDROID_OAUTH_REDIRECT_URL: process.env.ANDROID_OAUTH_REDIRECT_URL || 'rivazuru://signed-in',
};
