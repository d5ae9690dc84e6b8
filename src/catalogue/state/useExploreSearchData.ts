import { useAppSelector } from '@/store/hooks';

/** What she last searched for, newest first. */
export const useExploreSearchData = () =>
  useAppSelector(({ offlineData }) => offlineData.exploreSearchData);
