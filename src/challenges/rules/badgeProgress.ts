import type { Badge } from '../rewards/Badge';

/** How far a badge is filled, in whole percent. Only one that is earned step by step fills up. */
export function badgeProgress({ isProgression, userData }: Badge) {
  const { isEarned, progress } = userData ?? {};
  if (isEarned || !isProgression || !progress?.requiredTotal) return 0;
  return Math.trunc((progress.current / progress.requiredTotal) * 100);
}
