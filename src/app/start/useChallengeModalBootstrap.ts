import { useEffect, useState } from 'react';
import { challengesCelebrated, challengesFinished } from '@/challenges/state/finishedChallenges';
import type { Challenge } from '@/challenges/types';
import { tokenStore } from '@/services/api/tokenStore';
import { store } from '@/store/store';

const waiting = () => store.getState().offlineData.finishedChallenges;

/** Holds the completed challenges on which the member is congratulated, and those that wait for their turn. */
export function useChallengeModalBootstrap() {
  const [completedChallenges, setCompletedChallenges] = useState<Challenge[]>([]);

  // Whoever signs in next is congratulated on her own.
  useEffect(() => tokenStore.onSessionEnd(() => setCompletedChallenges([])), []);

  return {
    isChallengeModalOpen: completedChallenges.length > 0,
    completedChallenges,
    /** What she has not closed, before the app ended, comes once more. */
    openCompletedChallengeModal: (completed: Challenge[]) => {
      store.dispatch(challengesFinished(completed));
      setCompletedChallenges(waiting());
    },
    closeCompletedChallengeModal: (seen: string[]) => {
      store.dispatch(challengesCelebrated(seen));
      setCompletedChallenges(waiting());
    },
  };
}
