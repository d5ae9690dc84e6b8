import { useMissing } from '@/components/hooks/useMissing';
import { useAppDispatch } from '@/store/hooks';
import { getPlannedChallenges } from './api/guideChallenges';
import { usePlannedChallenges } from './state/usePlannedChallenges';

/** The guide challenges, which are loaded when there are none yet: a link may open a screen before they are here. */
export function useGuideChallenges() {
  const dispatch = useAppDispatch();
  const challenges = usePlannedChallenges();
  const isMissing = challenges.length === 0;
  const { isLoading, reload } = useMissing(isMissing, () => dispatch(getPlannedChallenges()));
  return {
    challenges,
    isLoading: isMissing && isLoading,
    /** Only while they are missing. */
    reload: isMissing ? reload : undefined,
  };
}
