export const AppDefaults = {
  defaultErrorMessage: 'There was a problem loading your app. Close your app and try again',
  blueColor: '#009bff',
} as const;
