import { useAppSelector } from '@/store/hooks';

/** The member's record; empty while nobody is signed in. */
export const useProfileData = () => useAppSelector((state) => state.offlineData.profileData);
