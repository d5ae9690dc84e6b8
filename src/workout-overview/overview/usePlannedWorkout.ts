import { formatISO } from 'date-fns/formatISO';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import type { ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import type { StartDateSheetHandle } from '@/components/popups/ChoosePlanStartDate';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, Errors, OverviewText } from '@/constants/texts';
import { workoutCompletionTypes } from '@/constants/workoutCompletionTypes';
import { dayText, toDate } from '@/helpers/dates';
import { recoverGuideWorkout } from '@/planner/api/changePlanner';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { restartUserWorkout } from '@/workout/api/plannedWorkouts';
import { removeActiveWorkout } from '@/workout/state/activeWorkout';
import { skippedParts } from '@/workout/state/workoutInProgress';
import { finishWorkout } from '@/workout/sync/completions';
import { leadToNextProgram } from '@/workout/sync/sendWorkout';
import type { Completion } from './useCompletion';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { WorkoutTracking } from './useWorkoutTracking';

type Planned = {
  navigation: Navigation;
  overview: OverviewWorkout;
  completion: Completion;
  tracking: WorkoutTracking;
};

/** What she can do with a planned workout beside doing it: count it as done, do it again, bring it back. */
export function usePlannedWorkout({ navigation, overview, completion, tracking }: Planned) {
  const { workout, userWorkout } = overview;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isOnline = useIsOnline();
  const actions = useRef<ActionSheetHandle>(null);
  const days = useRef<StartDateSheetHandle>(null);
  const [isBusy, setBusy] = useState(false);

  const markComplete = async (date: Date) => {
    if (!userWorkout) return;
    const completedAt = dayText(date);
    const { finalWorkoutId } = store.getState().competitionChallenge;
    setBusy(true);
    tracking.trackWorkoutEvents(analyticsEvent.WORKOUT_COMPLETE, {
      [analyticsProps.MANUAL_WORKOUT_COMPLETE]: 'Pre Start',
    });
    // What the server doesn't take now is sent later.
    const answer = await dispatch(
      finishWorkout(
        {
          workoutId: workout.id,
          workoutName: workout.name,
          userWorkoutId: userWorkout.id,
          workoutExercises: overview.getAllExercisesIds(),
          ...skippedParts(store.getState()),
          completedAt,
          manualComplete: workoutCompletionTypes.PRE_START,
        },
        !isOnline,
      ),
    );
    setBusy(false);
    completion.set({ isDone: true, date: completedAt });
    days.current?.dismiss();
    const isLastOfCompetition =
      userWorkout.is_competition_challenge_workout && workout.id === finalWorkoutId;
    if (isLastOfCompetition || answer?.is_last_workout) {
      navigation.navigate(NavigationScreens.DASHBOARD);
    }
    // The dashboard opens what follows her program, so it comes first.
    if (answer) await dispatch(leadToNextProgram(answer));
  };

  const restart = async () => {
    actions.current?.dismiss();
    if (!userWorkout) return;
    const [error] = await dispatch(restartUserWorkout(userWorkout.id));
    if (error) return alert(Errors.ERROR, Errors.GENERIC);
    mediumHapticFeedback();
    completion.set({ isDone: false });
    // What she did of it makes way for the plan. She may have gone on to another workout.
    const { raw } = store.getState().workouts.activeWorkout;
    if (raw?.id === workout.id) dispatch(removeActiveWorkout());
  };

  const recover = async () => {
    if (!userWorkout) return;
    const today = dayText(Date.now());
    setBusy(true);
    const [error] = await dispatch(recoverGuideWorkout(userWorkout, today));
    setBusy(false);
    if (error) return alert(OverviewText.UNABLE_TO_RECOVER);
    tracking.trackWorkoutEvents(OverviewText.RECOVER_WORKOUT, {
      'Recovered From': userWorkout.date && formatISO(toDate(userWorkout.date)),
      'Recovered To': today,
    });
    navigation.replace(NavigationScreens.PLANNER, { date: today });
  };

  return {
    actions,
    days,
    isBusy,
    showActions: () => {
      mediumHapticFeedback();
      tracking.trackWorkoutEvents('Workout Sub Menu Activated');
      actions.current?.show();
    },
    hideActions: () => actions.current?.dismiss(),
    chooseDay: () => {
      actions.current?.dismiss();
      days.current?.show();
    },
    markComplete,
    askToRestart: () =>
      alert(ButtonText.RESTART_WORKOUT, OverviewText.SURE_TO_RESTART, [
        { text: ButtonText.NO, style: 'cancel' },
        { text: ButtonText.YES, onPress: restart },
      ]),
    recover,
  };
}
