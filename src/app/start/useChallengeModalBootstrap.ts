import { useEffect, useState } from 'react';
import { tokenStore } from '@/services/api/tokenStore';

/** Holds the completed challenges on which the member is congratulated. */
export function useChallengeModalBootstrap() {
  const [completedChallengeIds, setCompletedChallengeIds] = useState<string[]>();

  // Whoever signs in next is congratulated on her own.
  useEffect(() => tokenStore.onSessionEnd(() => setCompletedChallengeIds(undefined)), []);

  return {
    isChallengeModalOpen: completedChallengeIds !== undefined,
    completedChallengeIds: completedChallengeIds ?? [],
    openCompletedChallengeModal: (ids: string[]) =>
      setCompletedChallengeIds((waiting = []) => [...waiting, ...ids]),
    closeCompletedChallengeModal: () => setCompletedChallengeIds(undefined),
  };
}
