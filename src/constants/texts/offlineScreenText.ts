export const OfflineScreenText = {
  EXPIRED: 'Expired',
  WORKOUTS: 'Workouts',
  OFFLINE_MODE: 'Offline Mode',
  EXPIRY_TIME: 'Expiry Time',
} as const;
