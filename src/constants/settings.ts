/** The settings of this build. `.env.example` lists and explains them. */
export const settings = {
  API_URL: process.env.API_URL || 'http://localhost:4000/api',
  FITNESS_API_URL: process.env.FITNESS_API_URL || 'http://localhost:4000/fitness',
  CONFIG_ENV: process.env.CONFIG_ENV || 'dev',
  APP_NAME: process.env.APP_NAME || 'Rivazuru',
  MIXPANEL_TOKEN: process.env.MIXPANEL_TOKEN || '',
};
