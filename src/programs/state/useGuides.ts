import { useAppSelector } from '@/store/hooks';

/** The programs. */
export const useGuides = () => useAppSelector((state) => state.guides.guides);
