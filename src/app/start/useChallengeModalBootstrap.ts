import { useEffect, useState } from 'react';
import { tokenStore } from '@/services/api/tokenStore';

/** Holds the completed challenges on which the member is congratulated, and those that wait for their turn. */
export function useChallengeModalBootstrap() {
  const [completedChallengeIds, setCompletedChallengeIds] = useState<string[]>([]);

  // Whoever signs in next is congratulated on her own.
  useEffect(() => tokenStore.onSessionEnd(() => setCompletedChallengeIds([])), []);

  return {
    isChallengeModalOpen: completedChallengeIds.length > 0,
    completedChallengeIds,
    openCompletedChallengeModal: (ids: string[]) =>
      setCompletedChallengeIds((before) => [...before, ...ids]),
    closeCompletedChallengeModal: (seen: string[]) =>
      setCompletedChallengeIds((all) => all.filter((id) => !seen.includes(id))),
  };
}
