import { createContext, use } from 'react';
import type { Challenge } from '@/challenges/types';

export type ChallengeModal = {
  isOpen: boolean;
  /** Congratulates the member on the challenges that she has completed. */
  openCompletedChallengeModal: (completed: Challenge[]) => void;
};

export const ChallengeModalContext = createContext<ChallengeModal>({
  isOpen: false,
  openCompletedChallengeModal: () => {},
});

export const useChallengeModal = () => use(ChallengeModalContext);
