import { useAppSelector } from '@/store/hooks';

/** The member's program: null when she has none, undefined until that is known. */
export const useUserGuide = () => useAppSelector((state) => state.userGuide.userGuide);
