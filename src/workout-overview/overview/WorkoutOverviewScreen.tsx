import { useState } from 'react';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { useHardwareBack } from '@/components/small/useHardwareBack';
import { NavigationScreens } from '@/constants/routes';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { canAddToFavourite } from '@/helpers/workoutTypes';
import { QuitWorkoutModal } from '@/player/QuitWorkoutModal';
import { StandardWorkoutContext } from '@/player/useStandardWorkout';
import { ProgramDisclaimer } from '@/programs/disclaimer/ProgramDisclaimer';
import { takeOver } from '@/shell/navigation/handOver';
import { navigateOnAddToPlannerHelper } from '@/shell/navigation/openers';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppSelector } from '@/store/hooks';
import { ExerciseGroupList } from '@/workout/exercise-list/ExerciseGroupList';
import { BottomActions } from './BottomActions';
import { bottomAction } from './bottomAction';
import { HostedPlayer } from './HostedPlayer';
import { MusclesModal } from './MusclesModal';
import { OverviewHeading } from './OverviewHeading';
import { useExerciseActions } from './useExerciseActions';
import { useFavourite } from './useFavourite';
import { useMuscles } from './useMuscles';
import { useOverviewWorkout } from './useOverviewWorkout';
import { usePlayerLayer } from './usePlayerLayer';
import { useWorkoutEnd } from './useWorkoutEnd';
import { useWorkoutStart } from './useWorkoutStart';
import { useWorkoutTracking } from './useWorkoutTracking';
import { workoutNeeds } from './workoutNeeds';

/** Shows a workout and what it asks of her, and holds the player while she does it. */
export function WorkoutOverviewScreen({
  navigation,
  route: { params },
}: ScreenProps<'WorkoutOverview'>) {
  const { offline, userWorkout: planned } = params;
  const [completion] = useState({
    isDone: !!params.workoutCompleted,
    date: planned?.completed_at,
  });
  const workoutStarted = useAppSelector(
    ({ workoutInProgress }) => workoutInProgress.workoutStarted,
  );

  const overview = useOverviewWorkout(params, completion.isDone);
  const { workout, isLoaded, exercises, isPostGuideBenchmark } = overview;
  const { workout_colour: workoutColor } = workout;
  const hasExercises = exercises.allExercises.length > 0;
  const isCompetition = !!planned?.is_competition_challenge_workout;

  const tracking = useWorkoutTracking(overview);
  const layer = usePlayerLayer(navigation, workoutStarted);
  const begin = useWorkoutStart({ navigation, params, overview, layer, tracking });
  const end = useWorkoutEnd({ navigation, overview, layer, offline, startDate: begin.startDate });
  const row = useExerciseActions({ navigation, overview, layer, tracking });
  const favourite = useFavourite(overview, tracking);
  const needs = workoutNeeds(exercises.allExercises.map(overview.exerciseOf));
  const muscles = useMuscles(needs, tracking);

  useHardwareBack(
    () => {
      if (layer.player.current?.preventGoBack()) return;
      if (layer.place !== 'shown') end.endWorkout();
      else if (workoutStarted) layer.minimise();
      else layer.hide();
    },
    workoutStarted || layer.place !== 'hidden',
  );

  if (overview.failure) {
    const { failure, reload } = overview;
    return <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />;
  }

  const addToPlanner = () => {
    navigation.goBack();
    takeOver(params.onAddToPlanner)?.(workout);
  };
  const openPlanner = (date: string) =>
    params.routeOrigin === 'Planner'
      ? navigation.goBack()
      : navigation.push(NavigationScreens.PLANNER, { date, routeOrigin: 'WorkoutOverview' });

  return (
    <StandardWorkoutContext value={tracking.context}>
      <Screen
        navigation={navigation}
        bar={null}
        underBar
        testID="workoutOverviewScreen"
        foot={
          <BottomActions
            action={bottomAction({
              ...params,
              isLoaded,
              hasExercises,
              isPlayerShown: layer.place === 'shown',
              workoutStarted,
              workoutCompleted: completion.isDone,
              completedAt: completion.date,
              plannedFor: planned?.date,
              introPages: begin.introPages,
              canAddToPlanner: !!params.onAddToPlanner,
            })}
            isBusy={begin.isAsking}
            start={begin.start}
            recover={() => {}}
            addToPlanner={addToPlanner}
            openPlanner={openPlanner}
          />
        }
        over={
          <>
            <HostedPlayer
              navigation={navigation}
              params={params}
              overview={overview}
              layer={layer}
              begin={begin}
              end={end}
              row={row}
              tracking={tracking}
              workoutCompleted={completion.isDone}
              getMusclesUsedMxpData={muscles.getMusclesUsedMxpData}
            />
            <QuitWorkoutModal
              ref={end.question}
              quit={end.quit}
              stay={end.stay}
              returnToWorkout={layer.place !== 'hidden'}
            />
            <MusclesModal {...muscles.modal} />
            {begin.disclaimer && <ProgramDisclaimer {...begin.disclaimer} />}
          </>
        }
      >
        <ParallaxOverviewList
          flatlistID="workoutOverviewGroupList"
          workout={workout}
          workoutColour={workoutColor}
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
                openRow={row.openRow}
                onPress={row.openExercise}
                swapExercise={row.swapExercise}
              />
            )
          }
          renderListHeaderComponent={(scrollY) => (
            <OverviewHeading
              workout={workout}
              isLoaded={isLoaded}
              needs={needs}
              scrollY={scrollY}
              hasExercises={hasExercises}
              showMuscles={muscles.show}
            />
          )}
          goBack={workoutStarted ? end.endWorkout : navigation.goBack}
          offline={offline}
          workoutStarted={workoutStarted}
          workoutCompleted={completion.isDone}
          isPlannedWorkout={!!planned}
          hideCalendarIcon={params.isUserGuide || isCompetition}
          onAddToPlanner={navigateOnAddToPlannerHelper(navigation, workout, {
            multiDayChallenge: params.multiDayChallenge,
          })}
          displayFavouriteIcon={!offline && isLoaded && canAddToFavourite({ workoutColor })}
          {...favourite}
        />
      </Screen>
    </StandardWorkoutContext>
  );
}
