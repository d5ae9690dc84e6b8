/** The screens that need no connection. On a phone they lie in the app. */
export const keepOfflineScreens = () => {};
