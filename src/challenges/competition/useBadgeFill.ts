import { useEffect, useEffectEvent } from 'react';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { useAppDispatch } from '@/store/hooks';
import { getCompetitionChallengeWorkouts } from '../api/registrations';
import { competitionProgress } from '../rules/competitionWorkouts';
import { setFinalWorkoutId } from '../state/competitionChallenge';
import { useCompetitionChallengeWorkouts } from '../state/hooks';
import type { SubChallenge } from '../types';

/**
 * How many steps of the badge she has filled. The store may still hold the workouts of another competition: they count
 * only while this one runs and she is registered for it. Whenever the page of a running competition comes to the front it asks
 * for the workouts, unless the store has them.
 */
export function useBadgeFill(
  isRunning: boolean,
  subChallenge?: SubChallenge,
  registration?: number,
) {
  const dispatch = useAppDispatch();
  const groups = useCompetitionChallengeWorkouts();
  const { finalWorkoutId, fillStep } = competitionProgress(groups);
  const isOwn = isRunning && registration !== undefined;
  const isActive = useScreenFocus() && isOwn;

  const load = useEffectEvent(() => {
    if (subChallenge && registration && groups.length === 0) {
      dispatch(getCompetitionChallengeWorkouts(registration, subChallenge));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another registration has other workouts.
  useEffect(() => {
    if (isActive) load();
  }, [isActive, registration]);

  useEffect(() => {
    if (isActive && finalWorkoutId) dispatch(setFinalWorkoutId(finalWorkoutId));
  }, [dispatch, isActive, finalWorkoutId]);

  return isOwn ? fillStep : 0;
}
