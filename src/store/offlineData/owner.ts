import type { OfflineData } from './offlineDataReducer';

/** The member whose data this device holds: who is signed in, or who was last. */
export const ownerOfDevice = ({
  profileData,
  leftBy,
}: Pick<OfflineData, 'profileData' | 'leftBy'>) => profileData.id ?? leftBy ?? undefined;
