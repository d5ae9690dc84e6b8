import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { openSavedFiles } from '@/platform/savedFiles';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type SavedWorkoutSession, savedCopyOf } from '@/store/offlineData/savedSessions';
import type { RootState } from '@/store/store';
import { getWorkoutGroupDescriptions } from '@/workout/api/descriptions';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { useRelatedUserWorkout } from '@/workout/state/useRelatedUserWorkout';
import type { UserWorkout, WorkoutExercise } from '@/workout/types';
import { savedFilesOf } from '../download/savedFilesOf';
import { exerciseSelector, type ShownExercises } from './exerciseSelector';
import { closeWorkout, loadWorkout } from './loadWorkout';
import type { ShownWorkout, WorkoutOverviewParams } from './OverviewParams';

export type OverviewWorkout = ReturnType<typeof useOverviewWorkout>;

/** The workout of an overview with its groups, from the server or from the device. All else reads it here. */
export function useOverviewWorkout(params: WorkoutOverviewParams, workoutCompleted: boolean) {
  const { offline } = params;
  const { id } = params.workout;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [select] = useState(exerciseSelector);
  const online = useActiveWorkout({ ...params, workoutCompleted });
  const saved = useSavedWorkout(params);
  useEffect(() => {
    dispatch(getWorkoutGroupDescriptions());
  }, [dispatch]);

  const userWorkout = (saved.copy?.userWorkout ?? params.userWorkout) as UserWorkout | undefined;
  const shown: ShownExercises = {
    workoutId: id,
    saved: saved.copy,
    workoutCompleted,
    userWorkout,
  };
  const exercises = useAppSelector((state) => select(state, shown));
  // What she has chosen since the copy was saved is not on the device.
  const exerciseOf = (slot: WorkoutExercise) =>
    getExerciseOrAlternative(slot, offline ? null : store.getState().workouts.preferences, id);

  return {
    ...(offline ? saved : online),
    /** As much as is known of it. */
    workout: (offline ? saved.workout : online.workout) ?? params.workout,
    userWorkout,
    exercises,
    /** The same at this moment, for those who cannot wait for the next drawing. */
    getAllExercises: () => select(store.getState(), shown),
    /** What she does in a place of the workout. */
    exerciseOf,
    getAllExercisesIds: () => exercises.allExercises.map((slot) => exerciseOf(slot).id),
  };
}

/** There is one workout on show in the app. An overview that comes back to the top loads its own again. */
function useActiveWorkout({
  workout,
  offline,
  userWorkout,
  workoutCompleted,
  resumeWorkout,
  resetThemeFromParent,
}: WorkoutOverviewParams) {
  const { id } = workout;
  const isResumed = !!resumeWorkout && !offline;
  const dispatch = useAppDispatch();
  const isOnTop = useScreenFocus();
  const raw = useAppSelector(({ workouts }) =>
    workouts.activeWorkout.raw?.id === id ? workouts.activeWorkout.raw : undefined,
  );
  const [failure, setFailure] = useState<unknown>();
  /** Undecided until earlier results have been asked for. */
  const [isPostGuideBenchmark, setPostGuideBenchmark] = useState<boolean>();

  const load = useEffectEvent(() =>
    dispatch(loadWorkout({ id, userWorkout, workoutCompleted, isResumed })).then(
      (hasResults) => setPostGuideBenchmark((before) => hasResults ?? before),
      setFailure,
    ),
  );
  const isMissing = !offline && isOnTop && !raw && !failure;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing]);
  useRelatedUserWorkout(userWorkout, !offline && !!raw);
  const close = useEffectEvent(() => {
    dispatch(closeWorkout({ id, isResumed }));
    if (!resetThemeFromParent) dispatch(setNavColorTheme(null));
  });
  useEffect(() => () => close(), []);

  return {
    workout: raw as ShownWorkout | undefined,
    isLoaded: !!raw,
    failure: raw ? undefined : failure,
    reload: () => setFailure(undefined),
    isPostGuideBenchmark,
  };
}

/** The copy stays as it was when the overview opened: what she does with it changes only how far it is done. */
function useSavedWorkout({ workout, offline, userWorkout }: WorkoutOverviewParams) {
  const { id } = workout;
  const store = useStore<RootState>();
  const [copy] = useState<SavedWorkoutSession | undefined>(() =>
    offline ? savedCopyOf(store.getState().offlineData.savedSessions, id) : undefined,
  );
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (copy) openSavedFiles(savedFilesOf(copy)).finally(() => setOpen(true));
  }, [copy]);
  useRelatedUserWorkout((copy?.userWorkout as UserWorkout) ?? userWorkout, !!copy);

  return {
    copy,
    workout: copy && toShownWorkout(copy, id, isOpen),
    isLoaded: isOpen,
    failure: offline && !copy,
    reload: undefined,
    isPostGuideBenchmark: false,
  };
}

/** Its picture has no address until the files are open. */
const toShownWorkout = (
  { exercises, image, ...copy }: SavedWorkoutSession,
  id: number,
  isOpen: boolean,
): ShownWorkout => ({ ...copy, id, image: isOpen ? image : undefined });
