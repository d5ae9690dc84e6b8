import { useSavedFile } from '@/platform/useSavedFile';
import { useAppSelector } from '@/store/hooks';

/** The address of the cover that she has chosen for her stats. */
export const useShareScreenImage = () =>
  useSavedFile(useAppSelector(({ offlineData }) => offlineData.shareScreenImage));
