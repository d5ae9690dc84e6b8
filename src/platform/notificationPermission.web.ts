// A page in an iPhone's browser has no notifications at all.
const isGranted = async () => globalThis.Notification?.permission !== 'denied';

/** Granted until the browser is told to refuse notifications; the page itself shows none. */
export const notificationPermission = { isGranted, request: isGranted };
