import { useAppSelector } from '@/store/hooks';

/** Whether the device is connected. As long as it does not know, it counts as connected. */
export const useIsOnline = () => useAppSelector(({ general }) => general.isConnected !== false);
