import { NavigationScreens } from '@/constants/routes';
import { OverviewText } from '@/constants/texts';
import { dayText } from '@/helpers/dates';
import { StandardWorkoutContext } from '@/player/useStandardWorkout';
import { takeOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { BottomActions } from './BottomActions';
import { bottomAction } from './bottomAction';
import { HostedPlayer } from './HostedPlayer';
import { OverviewList } from './OverviewList';
import { OverviewPopups } from './OverviewPopups';
import { useOverview } from './useOverview';

/**
 * Shows a workout and what it asks of her, and holds the player while she does it. When she comes back to it from
 * another day, or for the saved copy, it begins anew.
 */
export function WorkoutOverviewScreen(props: ScreenProps<'WorkoutOverview'>) {
  const { userWorkout, offline } = props.route.params;
  return <OverviewContent key={`${userWorkout?.id}/${!!offline}`} {...props} />;
}

function OverviewContent({ navigation, route: { params } }: ScreenProps<'WorkoutOverview'>) {
  const shown = useOverview(navigation, params);
  const { overview, completion, layer, begin, planned } = shown;
  const { workout, exercises, isLoaded, failure, reload } = overview;
  if (failure) {
    const errorMsg = OverviewText.NOT_LOADED;
    return <UnloadedScreen {...{ navigation, failure, reload, errorMsg }} />;
  }

  const addToPlanner = () => {
    navigation.goBack();
    takeOver(params.onAddToPlanner)?.(workout);
  };
  const openPlanner = (date: string) =>
    params.routeOrigin === 'Planner'
      ? navigation.goBack()
      : navigation.push(NavigationScreens.PLANNER, {
          date: dayText(date),
          routeOrigin: 'WorkoutOverview',
        });

  return (
    <StandardWorkoutContext value={shown.tracking.context}>
      <Screen
        navigation={navigation}
        bar={null}
        underBar
        testID="workoutOverviewScreen"
        isCovered={layer.place === 'shown'}
        foot={
          <BottomActions
            action={bottomAction({
              ...params,
              isLoaded,
              hasExercises: exercises.allExercises.length > 0,
              isPlayerShown: layer.place === 'shown',
              workoutStarted: shown.workoutStarted,
              workoutCompleted: completion.isDone,
              completedAt: completion.date,
              plannedFor: params.userWorkout?.date,
              introPages: begin.introPages,
              canAddToPlanner: !!params.onAddToPlanner,
            })}
            isBusy={begin.isAsking || planned.isBusy}
            start={begin.start}
            recover={planned.recover}
            addToPlanner={addToPlanner}
            openPlanner={openPlanner}
          />
        }
        over={
          <>
            <HostedPlayer {...shown} />
            <OverviewPopups {...shown} />
          </>
        }
      >
        <OverviewList {...shown} />
      </Screen>
    </StandardWorkoutContext>
  );
}
