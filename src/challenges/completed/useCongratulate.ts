import { Analytics } from '@/services/analytics/Analytics';
import { useChallengeModal } from '@/shell/contexts/ChallengeModalContext';
import type { Challenges } from '../types';

/** For every answer that lists completed challenges: the server names each of them only once. */
export function useCongratulate() {
  const { openCompletedChallengeModal } = useChallengeModal();
  return ({ challenges, completedChallenges }: Challenges) => {
    const names = completedChallenges.map(({ challengeName }) => challengeName).join(', ');
    if (names) {
      Analytics.track(
        'Quarterly Challenge Completed',
        { 'Quarterly Challenge Name': names },
        true,
        false,
      );
    }
    const ids = completedChallenges.map(({ challengeId }) => challengeId);
    openCompletedChallengeModal(challenges.filter(({ id }) => ids.includes(id)));
  };
}
