import { createContext, use } from 'react';

export type ChallengeModal = {
  isOpen: boolean;
  /** Congratulates the member on the challenges that she has completed. */
  openCompletedChallengeModal: (challengeIds: string[]) => void;
};

export const ChallengeModalContext = createContext<ChallengeModal>({
  isOpen: false,
  openCompletedChallengeModal: () => {},
});

export const useChallengeModal = () => use(ChallengeModalContext);
