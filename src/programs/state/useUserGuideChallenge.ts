import { useAppSelector } from '@/store/hooks';

/** The member's guide challenge, if she has joined one. */
export const useUserGuideChallenge = () =>
  useAppSelector((state) => state.guides.userGuideChallenge);
