import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import type { RootState } from '@/store/store';
import type { UserWorkout } from '../types';
import { storeRelatedUserWorkout } from './workoutInProgress';

/**
 * What she starts on an overview belongs to its planner entry, whenever the overview is on top. Another one that was
 * there in between has put its own into the store.
 */
export function useRelatedUserWorkout(
  userWorkout: UserWorkout | null | undefined,
  isReady: boolean,
) {
  const store = useStore<RootState>();
  const isOnTop = useScreenFocus();
  useEffect(() => {
    if (!isReady || !isOnTop || store.getState().workoutInProgress.workoutStarted) return;
    store.dispatch(storeRelatedUserWorkout(userWorkout ?? null));
  }, [store, userWorkout, isReady, isOnTop]);
}
