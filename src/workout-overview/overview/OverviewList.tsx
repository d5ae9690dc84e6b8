import { memo } from 'react';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { BUTTON_TYPE } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { canAddToFavourite } from '@/helpers/workoutTypes';
import { navigateOnAddToPlannerHelper } from '@/shell/navigation/openers';
import { useAppSelector } from '@/store/hooks';
import { ExerciseGroupList } from '@/workout/exercise-list/ExerciseGroupList';
import { OverviewHeading } from './OverviewHeading';
import type { Overview } from './useOverview';

/** The workout under its picture, group by group. While the player covers it, it stays as it is. */
export const OverviewList = memo(Groups, (_before, { layer }) => layer.place === 'shown');

function Groups({
  navigation,
  params,
  overview,
  completion,
  workoutStarted,
  begin,
  end,
  needs,
  muscles,
  exerciseActions,
  planned,
  copy,
  favourite,
  guideNote,
  explain,
}: Overview) {
  const { offline, isUserGuide, userWorkout } = params;
  const { workout, isLoaded, exercises, isPostGuideBenchmark } = overview;
  const { workout_colour: workoutColor } = workout;
  const hasChosenEnd = useAppSelector(
    ({ workouts }) => workouts.activeWorkout.stretchOrFinisherChosen,
  );
  const isCompetition = !!userWorkout?.is_competition_challenge_workout;

  return (
    <ParallaxOverviewList
      flatlistID="workoutOverviewGroupList"
      workout={workout}
      workoutColour={workoutColor}
      isLoading={!isLoaded}
      listData={isLoaded ? exercises.exerciseGroups : []}
      keyExtractor={({ group, exerciseGroup }) => group ?? exerciseGroup}
      renderFlatlistItem={({ item }) =>
        isPostGuideBenchmark === undefined ? (
          <LoadingSpinner />
        ) : (
          <ExerciseGroupList
            group={item}
            workoutId={workout.id}
            offline={offline}
            workoutCompleted={completion.isDone}
            isPostGuideBenchmark={isPostGuideBenchmark}
            workoutColor={workoutColor}
            disableSwipeableActions={hasChosenEnd}
            openRow={exerciseActions.openRow}
            onPress={exerciseActions.openExercise}
            openExerciseHistory={exerciseActions.openExerciseHistory}
            swapExercise={exerciseActions.swapExercise}
            showWorkoutGroupDescription={explain}
          />
        )
      }
      renderListHeaderComponent={(scrollY) => (
        <OverviewHeading
          workout={workout}
          isLoaded={isLoaded}
          needs={needs}
          scrollY={scrollY}
          hasExercises={exercises.allExercises.length > 0}
          showMuscles={muscles.show}
        />
      )}
      goBack={workoutStarted ? end.endWorkout : navigation.goBack}
      onHeaderRightPressed={offline ? copy.askToRemove : () => begin.withConsent(copy.askToSave)}
      headerRightTestID={copy.isSaved ? 'removeWorkoutBtn' : 'downloadWorkoutBtn'}
      savedOffline={copy.isSaved}
      offline={offline}
      workoutStarted={workoutStarted}
      workoutCompleted={completion.isDone}
      isPlannedWorkout={!!userWorkout}
      primeAction={guideNote && { ...guideNote, type: BUTTON_TYPE.Secondary }}
      displayFavouriteIcon={!offline && isLoaded && canAddToFavourite({ workoutColor })}
      {...favourite}
      hideCalendarIcon={isUserGuide || isCompetition}
      onAddToPlanner={navigateOnAddToPlannerHelper(navigation, workout, {
        multiDayChallenge: params.multiDayChallenge,
      })}
      canShowMoreAction={
        !(isCompetition && completion.isDone) &&
        (!isUserGuide || params.hideWorkout || params.isThisWeekWorkout)
      }
      onMoreAction={planned.showActions}
    />
  );
}
