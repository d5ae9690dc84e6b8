import type { Challenge } from '@/challenges/types';
import type { Navigation } from '@/shell/navigation/screenNavigation';

export type ChallengeViewProps = {
  navigation: Navigation;
  challenge: Challenge;
  isJoined: boolean;
  hasStarted: boolean;
};
