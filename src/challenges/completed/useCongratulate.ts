import { Analytics } from '@/services/analytics/Analytics';
import { useChallengeModal } from '@/shell/contexts/ChallengeModalContext';
import type { CompletedChallenge } from '../types';

/** For every answer that lists completed challenges: the server names each of them only once. */
export function useCongratulate() {
  const { openCompletedChallengeModal } = useChallengeModal();
  return (completed: CompletedChallenge[] | null = []) => {
    if (!completed?.length) return;
    const names = completed.map(({ challengeName }) => challengeName).join(', ');
    Analytics.track(
      'Quarterly Challenge Completed',
      { 'Quarterly Challenge Name': names },
      true,
      false,
    );
    openCompletedChallengeModal(completed.map(({ challengeId }) => challengeId));
  };
}
