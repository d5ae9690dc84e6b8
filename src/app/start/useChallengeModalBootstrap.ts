import { useState } from 'react';

/** Holds the completed challenges on which the member is congratulated. */
export function useChallengeModalBootstrap() {
  const [completedChallengeIds, setCompletedChallengeIds] = useState<string[]>();
  return {
    isChallengeModalOpen: completedChallengeIds !== undefined,
    completedChallengeIds: completedChallengeIds ?? [],
    openCompletedChallengeModal: (ids: string[]) => setCompletedChallengeIds(ids),
    closeCompletedChallengeModal: () => setCompletedChallengeIds(undefined),
  };
}
