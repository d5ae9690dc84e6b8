import { useAppSelector } from '../hooks';

/** All that the device keeps for the member. What shows a part of it selects that part, and redraws less. */
export const useOfflineData = () => useAppSelector((state) => state.offlineData);
