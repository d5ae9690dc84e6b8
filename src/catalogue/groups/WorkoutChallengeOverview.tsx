/*
 * Shows a challenge as a heading with the list of its workouts beneath. A route that already
 * carries the children is drawn at once; otherwise the challenge is fetched by its id first, with
 * a loading or failure screen in its place. Both paths end in the same inner component, which
 * fills in the trainers, opens a pressed workout and hands the whole challenge to the planner. The
 * clean-up of the header colour sits in the outer component, so it covers both paths.
 */
import { useEffect } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { Errors } from '@/constants/texts';
import { getTrainerDisplayName, getTrainerFullName } from '@/helpers/trainers';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { navigateOnAddToPlannerHelper } from '@/shell/navigation/openers';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import type { Workout } from '@/workout/types';
import { useOpenWorkout } from '@/workout/useOpenWorkout';
import { GroupHeading } from './GroupHeading';
import { useNamedTrainers } from './useNamedTrainers';
import { WorkoutListItem } from './WorkoutListItem';

export type WorkoutChallengeParams = {
  /** What is known of it; its id is enough. */
  workout: Pick<Workout, 'id'> & Partial<Workout>;
  /** The headers have taken the colour of the challenge until it closes. */
  resetNavThemeOnUnmount?: boolean;
};

/** A challenge of several days, with a workout for each. */
export function WorkoutChallengeOverview({
  navigation,
  route: { params },
}: ScreenProps<'WorkoutChallengeOverview'>) {
  const { workout, resetNavThemeOnUnmount } = params;
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Without the flag no clean-up is registered, and closing the screen leaves the colour in the
    // store as it was.
    if (!resetNavThemeOnUnmount) return;
    return () => {
      dispatch(setNavColorTheme(null));
    };
  }, [dispatch, resetNavThemeOnUnmount]);

  // An empty list counts as not loaded: its length 0 is falsy, so `[]` leads to a fetch just as a
  // missing list does.
  return workout.children?.length ? (
    <Challenge navigation={navigation} challenge={workout} />
  ) : (
    <ChallengeToLoad navigation={navigation} id={workout.id} />
  );
}

function ChallengeToLoad({ navigation, id }: { navigation: Navigation; id: number }) {
  // Whatever arrives goes straight to `Challenge`, even without children, so an empty challenge is
  // shown as an empty list and not asked for again.
  const { data: challenge, failure, reload } = useFetched(getStandardSingleWorkout, id);
  return challenge ? (
    <Challenge navigation={navigation} challenge={challenge} />
  ) : (
    <UnloadedScreen {...{ navigation, failure, reload }} errorMsg={Errors.LOAD_WORKOUT_FAILED} />
  );
}

type ChallengeProps = { navigation: Navigation; challenge: WorkoutChallengeParams['workout'] };

function Challenge({ navigation, challenge }: ChallengeProps) {
  // The hook takes a list, so the challenge goes in as a list of one. The trainer stays undefined
  // while none with its id is found.
  const trainer = useNamedTrainers([challenge])[0]?.trainer;
  const workouts = useNamedTrainers(challenge.children);
  // Lists can't be planned.
  const hasLists = workouts.some(({ children }) => children?.length);
  const open = useOpenWorkout(navigation);
  // The event is sent before the screen changes. The number of workouts handed over is that of the
  // list shown, so five rows give a total of 5.
  const addToPlanner = () => {
    Analytics.track(analyticsEvent.ADD_FULL_CHALLENGE_TO_PLANNER, {
      [analyticsProps.WORKOUT_NAME]: challenge.name,
      [analyticsProps.TRAINER_NAME]: getTrainerFullName(trainer),
    });
    // The helper returns a function, and the empty call at the end is what runs it.
    navigateOnAddToPlannerHelper(navigation, challenge, {
      multiDayChallenge: true,
      totalMultiDayWorkouts: workouts.length,
    })();
  };

  // The calendar icon goes away when there is nothing to plan or when a single entry has children
  // of its own: four plain workouts and one list among them are enough to hide it.
  return (
    <Screen navigation={navigation} bar={null} underBar testID="workoutChallengeScreen">
      <ParallaxOverviewList
        workout={challenge}
        workoutColour={challenge.workout_colour}
        hideCalendarIcon={workouts.length === 0 || hasLists}
        onAddToPlanner={addToPlanner}
        goBack={navigation.goBack}
        listData={workouts}
        keyExtractor={({ id }) => String(id)}
        renderListHeaderComponent={(scrollY) => (
          <GroupHeading
            title={challenge.name}
            subtitle={getTrainerDisplayName(trainer)}
            hideSwitch
            description={challenge.description}
            scrollY={scrollY}
          />
        )}
        renderFlatlistItem={({ item }) => (
          <WorkoutListItem
            workout={item}
            onPress={open}
            subtitleFormat={WorkoutListItemSubtextFormat.DURATION}
          />
        )}
      />
    </Screen>
  );
}
