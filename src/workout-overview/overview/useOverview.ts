import { useState } from 'react';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppSelector } from '@/store/hooks';
import { useFavourite } from '@/workout/useFavourite';
import { useSavedCopy } from '../download/useSavedCopy';
import type { WorkoutOverviewParams } from './OverviewParams';
import { useCompletion } from './useCompletion';
import { useExerciseActions } from './useExerciseActions';
import { useGuideNote } from './useGuideNote';
import { useMuscles } from './useMuscles';
import { useOverviewWorkout } from './useOverviewWorkout';
import { usePlannedWorkout } from './usePlannedWorkout';
import { usePlayerLayer } from './usePlayerLayer';
import { useWorkoutEnd } from './useWorkoutEnd';
import { useWorkoutStart } from './useWorkoutStart';
import { useWorkoutTracking } from './useWorkoutTracking';
import { workoutNeeds } from './workoutNeeds';

export type Overview = ReturnType<typeof useOverview>;

/** All that an overview knows and does, by subject. Its views take it whole. */
export function useOverview(navigation: Navigation, params: WorkoutOverviewParams) {
  const workoutStarted = useAppSelector(
    ({ workoutInProgress }) => workoutInProgress.workoutStarted,
  );
  const completion = useCompletion(params);
  const overview = useOverviewWorkout(params, completion.isDone);
  const layer = usePlayerLayer(navigation, workoutStarted);
  const tracking = useWorkoutTracking(overview, params, layer);
  const surroundings = { navigation, params, overview, tracking, layer, completion };

  const begin = useWorkoutStart(surroundings);
  const end = useWorkoutEnd({ ...surroundings, startDate: begin.startDate });
  const needs = workoutNeeds(overview.exercises.allExercises.map(overview.exerciseOf));
  const [explained, setExplained] = useState<{ title: string; text: string }>();

  useHardwareBack(
    () => {
      if (layer.player.current?.preventGoBack()) return;
      if (layer.place !== 'shown') end.endWorkout();
      else if (workoutStarted) layer.minimise();
      else layer.hide();
    },
    workoutStarted || layer.place !== 'hidden',
  );

  return {
    ...surroundings,
    workoutStarted,
    begin,
    end,
    needs,
    muscles: useMuscles(needs, tracking),
    exerciseActions: useExerciseActions(surroundings),
    planned: usePlannedWorkout(surroundings),
    copy: useSavedCopy(surroundings),
    favourite: useFavourite(overview.workout, tracking.trackWorkoutEvents),
    guideNote: useGuideNote(navigation, overview, params.offline),
    explained,
    explain: (title: string, text: string) => {
      tracking.trackWorkoutEvents('Workout Explainer Screen', { 'Screen Name': title });
      setExplained({ title, text });
    },
    closeExplanation: () => setExplained(undefined),
  };
}
