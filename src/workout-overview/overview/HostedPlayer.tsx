import { WorkoutInProgress } from '@/player/WorkoutInProgress';
import type { Overview } from './useOverview';

/** The player over the overview, from the moment it opens until it is hidden. */
export function HostedPlayer({
  navigation,
  params,
  overview,
  tracking,
  layer: { player, opening, place, minimise, restore, hide },
  completion,
  begin,
  end,
  muscles,
  exerciseActions,
}: Overview) {
  const { workout, userWorkout } = overview;
  const { offline, workoutGroupName, challenge, hotThisWeek } = params;
  if (!opening) return null;
  return (
    <WorkoutInProgress
      ref={player}
      navigation={navigation}
      {...overview.exercises}
      {...opening}
      minimise={place === 'minimised'}
      workout={workout}
      workoutColor={workout.workout_colour}
      userWorkout={userWorkout}
      isGuide={!!(offline ? workout : userWorkout)?.is_guide_workout}
      offline={offline}
      workoutCompleted={completion.isDone}
      workoutGroupName={workoutGroupName}
      challenge={challenge}
      hotThisWeek={hotThisWeek}
      isPostGuideBenchmark={overview.isPostGuideBenchmark}
      compareBenchmarkForWorkout={userWorkout?.benchmark_comparison_id}
      audioSlug={exerciseActions.audioSlug}
      startDate={begin.startDate}
      sessionId={begin.sessionId}
      setSessionId={begin.setSessionId}
      showQuitWorkoutCard={end.showQuitWorkoutCard}
      hideQuitWorkoutCard={end.hideQuitWorkoutCard}
      quit={end.endWorkout}
      leaveWorkout={end.leaveWorkout}
      completeWorkoutOnQuit={end.completeWorkoutOnQuit}
      onMinimise={minimise}
      onRestore={restore}
      hide={hide}
      onRestPeriodChanged={exerciseActions.onRestPeriodChanged}
      playExerciseAudio={exerciseActions.playExerciseAudio}
      swapExercise={exerciseActions.swapExercise}
      getAllExercises={overview.getAllExercises}
      getAllExercisesIds={overview.getAllExercisesIds}
      getMusclesUsedMxpData={muscles.getMusclesUsedMxpData}
      trackWorkoutEvents={tracking.trackWorkoutEvents}
    />
  );
}
