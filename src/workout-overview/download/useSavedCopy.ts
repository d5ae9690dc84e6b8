import { useEffect, useRef, useState } from 'react';
import { AlertText, ButtonText, Errors, ImmutableText, OverviewText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { tokenStore } from '@/services/api/tokenStore';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { removeOfflineSession } from '@/workout/state/removeOfflineSession';
import type { WorkoutOverviewParams } from '../overview/OverviewParams';
import type { Completion } from '../overview/useCompletion';
import type { OverviewWorkout } from '../overview/useOverviewWorkout';
import type { WorkoutTracking } from '../overview/useWorkoutTracking';
import { saveWorkout } from './saveWorkout';

/** In milliseconds: the pop-up has gone by then. */
const DELAY = 400;

type Copied = {
  navigation: Navigation;
  params: WorkoutOverviewParams;
  overview: OverviewWorkout;
  completion: Completion;
  tracking: WorkoutTracking;
};

/** Keeps the workout on the device, or deletes what is there of it. Both are asked first. */
export function useSavedCopy({ navigation, params, overview, completion, tracking }: Copied) {
  const { workout } = overview;
  const dispatch = useAppDispatch();
  const isSaved = useAppSelector(({ offlineData }) => {
    const saved = offlineData.savedSessions[workout.id];
    return !!saved && !saved.isNotSavedByUser;
  });
  const [isSaving, setSaving] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const save = async () => {
    const { userWorkout } = params;
    const { session } = tokenStore;
    setSaving(true);
    Analytics.timeEvent('Workout Downloaded');
    const isThere = await dispatch(
      saveWorkout({
        id: workout.id,
        // Done once more, it would count for the day on which she has done it already.
        userWorkout: completion.isDone ? null : userWorkout,
        groupName: params.workoutGroupName,
        challengeName: params.challenge?.name,
      }),
    );
    setSaving(false);
    // It was for a member who has signed out: nothing was kept.
    if (session !== tokenStore.session) return;
    if (!isThere) return alert(Errors.ERROR, Errors.GENERIC);

    const { Mparticle } = TrackingServices;
    tracking.context.trackStandardWorkoutEvent(Mparticle.EVENT.WorkoutAddedToSavedWorkout);
    Mparticle.incrementAttribute(Mparticle.USER_ATTRIBUTES.TotalSavedWorkouts, 1);
    timer.current = setTimeout(
      () => alert(ImmutableText.SUCCESS, OverviewText.SAVED, [{ text: ButtonText.OK }]),
      DELAY,
    );
    tracking.trackWorkoutEvents(
      'Workout Downloaded',
      userWorkout
        ? { Featured: userWorkout.workout.featured, Guide: !!userWorkout.is_guide_workout }
        : undefined,
    );
    Analytics.increment('Total Downloaded Workouts', 1);
  };

  const remove = () => {
    tracking.trackWorkoutEvents(analyticsEvent.DELETE_SAVED_WORKOUT);
    navigation.pop();
    dispatch(removeOfflineSession(workout.id));
  };

  return {
    isSaved,
    isSaving,
    askToSave: () =>
      alert(OverviewText.SAVE, OverviewText.SAVE_BY_WIFI, [
        { text: ButtonText.CANCEL, style: 'cancel' },
        { text: ButtonText.OK, onPress: save },
      ]),
    askToRemove: () =>
      alert(AlertText.DELETE_OFFLINE_WORKOUT_HEADER, AlertText.DELETE_OFFLINE_WORKOUT_CONTENT, [
        { text: ButtonText.CANCEL, style: 'cancel' },
        { text: ButtonText.OK, onPress: remove },
      ]),
  };
}
