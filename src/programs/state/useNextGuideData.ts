import { useAppSelector } from '@/store/hooks';

/** What can follow the program that the member has finished. */
export const useNextGuideData = () => useAppSelector((state) => state.userGuide.nextGuideData);
