import { useAppSelector } from '@/store/hooks';

/** True also until the first answer has come. */
export const useUserGuideIsFetching = () => useAppSelector((state) => state.userGuide.isFetching);
