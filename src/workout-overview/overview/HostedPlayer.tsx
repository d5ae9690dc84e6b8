import { WorkoutInProgress } from '@/player/WorkoutInProgress';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { WorkoutOverviewParams } from './OverviewParams';
import type { useExerciseActions } from './useExerciseActions';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { PlayerLayer } from './usePlayerLayer';
import type { useWorkoutEnd } from './useWorkoutEnd';
import type { useWorkoutStart } from './useWorkoutStart';
import type { WorkoutTracking } from './useWorkoutTracking';

type HostedPlayerProps = {
  navigation: Navigation;
  params: WorkoutOverviewParams;
  overview: OverviewWorkout;
  layer: PlayerLayer;
  begin: ReturnType<typeof useWorkoutStart>;
  end: ReturnType<typeof useWorkoutEnd>;
  row: ReturnType<typeof useExerciseActions>;
  tracking: WorkoutTracking;
  workoutCompleted: boolean;
  getMusclesUsedMxpData: () => Record<string, unknown>;
};

/** The player over the overview, from the moment it opens until it is hidden. */
export function HostedPlayer({
  navigation,
  params,
  overview,
  layer,
  begin,
  end,
  row,
  tracking,
  workoutCompleted,
  getMusclesUsedMxpData,
}: HostedPlayerProps) {
  const { workout, userWorkout, exercises } = overview;
  const { offline, workoutGroupName, challenge, hotThisWeek } = params;
  if (!layer.opening) return null;
  return (
    <WorkoutInProgress
      ref={layer.player}
      navigation={navigation}
      {...exercises}
      {...layer.opening}
      minimise={layer.place === 'minimised'}
      workout={workout}
      workoutColor={workout.workout_colour}
      userWorkout={userWorkout}
      isGuide={!!(offline ? workout : userWorkout)?.is_guide_workout}
      offline={offline}
      workoutCompleted={workoutCompleted}
      workoutGroupName={workoutGroupName}
      challenge={challenge}
      hotThisWeek={hotThisWeek}
      isPostGuideBenchmark={overview.isPostGuideBenchmark}
      compareBenchmarkForWorkout={userWorkout?.benchmark_comparison_id}
      audioSlug={row.audioSlug}
      startDate={begin.startDate}
      sessionId={begin.sessionId}
      setSessionId={begin.setSessionId}
      showQuitWorkoutCard={end.showQuitWorkoutCard}
      hideQuitWorkoutCard={end.hideQuitWorkoutCard}
      quit={end.endWorkout}
      leaveWorkout={end.leaveWorkout}
      completeWorkoutOnQuit={end.completeWorkoutOnQuit}
      onMinimise={layer.minimise}
      onRestore={layer.restore}
      hide={layer.hide}
      onRestPeriodChanged={row.onRestPeriodChanged}
      playExerciseAudio={row.playExerciseAudio}
      swapExercise={row.swapExercise}
      getAllExercises={overview.getAllExercises}
      getAllExercisesIds={overview.getAllExercisesIds}
      getMusclesUsedMxpData={getMusclesUsedMxpData}
      trackWorkoutEvents={tracking.trackWorkoutEvents}
    />
  );
}
