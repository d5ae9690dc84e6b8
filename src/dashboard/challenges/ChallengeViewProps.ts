import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { BoxedChallenge } from './boxState';

type ChallengeRecord = BoxedChallenge & {
  id: string;
  name: string;
  description?: string | null;
  // Of an event
  backgroundImageUrl?: string | null;
  color?: string | null;
  logoImageUrl?: string | null;
  // Of a competition
  backgroundTopColor?: string | null;
  dashboardImageUrl?: string | null;
  primaryLogoImageUrl?: string | null;
};

export type ChallengeViewProps = {
  navigation: Navigation;
  challenge: ChallengeRecord;
  isJoined: boolean;
  hasStarted: boolean;
};
