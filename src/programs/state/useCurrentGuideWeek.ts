import { useAppSelector } from '@/store/hooks';

/** The week of the member's program that she is in; 0 until one has been loaded. */
export const useCurrentGuideWeek = () =>
  useAppSelector(({ offlineData }) => offlineData.currentGuideWeek ?? 0);
