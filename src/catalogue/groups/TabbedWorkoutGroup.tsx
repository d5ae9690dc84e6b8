/*
 * Shows a group whose children are groups themselves, one tab for each, below a picture and a
 * heading that fold away. The folding header is shared by the page, the picture, the heading and
 * the bar, so all of them move with the same scroll position. The switch for home workouts is held
 * here and goes down to the list of each tab, so it holds for all tabs at once. Each list names
 * the trainers of its workouts first and filters after that.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { OverviewBar } from '@/components/overview/OverviewBar';
import { useFoldingHeader } from '@/components/overview/useFoldingHeader';
import { PictureShade } from '@/components/small/PictureShade';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { AppStrings } from '@/constants/texts';
import { Image } from '@/design/Image';
import { styleVariables } from '@/design/styles';
import { getColorForType } from '@/design/workoutTypeColours';
import { present } from '@/helpers/lists';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { getRequiredImage } from '@/workout/rules/cardImages';
import type { Workout } from '@/workout/types';
import { useOpenWorkout } from '@/workout/useOpenWorkout';
import { TabbedList } from '../tabbed-page/TabbedList';
import { TabbedPage } from '../tabbed-page/TabbedPage';
import { GroupHeading } from './GroupHeading';
import { useGroupOpened } from './useGroupOpened';
import { useNamedTrainers } from './useNamedTrainers';
import { WorkoutListItem } from './WorkoutListItem';

/**
 * A tab has the shape of a workout with children of its own, and those children are the workouts
 * it lists. All fields may be missing: a tab without a name gets an empty title.
 */
type Group = Pick<Partial<Workout>, 'id' | 'name' | 'children'>;

export type TabbedWorkoutGroupParams = {
  /**
   * When image is missing or empty, the page takes the bundled picture that getRequiredImage finds
   * for requireImage.
   */
  workoutGroup: Pick<Partial<Workout>, 'id' | 'name' | 'image' | 'workout_colour'> & {
    description?: string | null;
    /** The section of the catalogue whose picture stands in for one of its own. */
    requireImage?: string;
    children?: Group[];
  };
  workoutGroupName?: string | null;
  /** Of all groups in it. */
  totalWorkouts: number;
  /**
   * Both totals come from whoever opens the screen and are not counted here. The heading swaps one
   * for the other with the switch, so they must agree with what the lists show. With totals of 30
   * and 12, it says 30 at first and 12 once the switch is on.
   */
  totalHomeOnlyWorkouts: number;
};

/** A group of groups: each has a tab. */
export function TabbedWorkoutGroup({ navigation, route }: ScreenProps<'TabbedWorkoutGroup'>) {
  const { workoutGroup: group, totalWorkouts, totalHomeOnlyWorkouts } = route.params;
  const { name, image, workout_colour } = group;
  // The page draws under the bar, so the bar's height has to include the safe area. With an inset
  // of 40 it is baseNavHeight plus 40.
  const { top } = useSafeAreaInsets();
  // Create it once and hand the same object to everything that folds; parts with a header of their
  // own would drift apart while scrolling.
  const header = useFoldingHeader();
  const [homeOnly, setHomeOnly] = useState(false);
  const open = useOpenWorkout(navigation);
  useGroupOpened(name);

  // Routes are keyed by their place, since a child's id and name are both optional and names may
  // repeat. The shade is moved by scrollY to cancel out the movement of the picture it lies in,
  // which keeps it in place under the bar.
  return (
    <Screen navigation={navigation} bar={null} underBar testID="tabbedWorkoutGroupScreen">
      <TabbedPage
        header={header}
        barHeight={top + styleVariables.baseNavHeight}
        routes={present(group.children).map((child, place) => ({
          key: `${place}`,
          title: child.name ?? '',
          workouts: child.children,
        }))}
        indicatorStyle={{ backgroundColor: getColorForType(workout_colour) }}
        picture={
          <>
            {image ? (
              <AdvancedBackgroundImage url={image} height={header.height} forcedLoad />
            ) : (
              <Image
                source={getRequiredImage(group.requireImage)}
                style={StyleSheet.absoluteFill}
              />
            )}
            {/* It stays below the bar while the picture leaves. */}
            <Animated.View
              style={[StyleSheet.absoluteFill, { transform: [{ translateY: header.scrollY }] }]}
            >
              <PictureShade text="bar" />
            </Animated.View>
          </>
        }
        heading={
          <GroupHeading
            title={name}
            subtitle={`${homeOnly ? totalHomeOnlyWorkouts : totalWorkouts} ${AppStrings.workouts.WORKOUTS}`}
            switchValue={homeOnly}
            onSwitchChanged={setHomeOnly}
            description={group.description}
            scrollY={header.scrollY}
          />
        }
        renderScene={({ workouts }) => (
          <GroupWorkouts workouts={workouts} homeOnly={homeOnly} open={open} />
        )}
      />
      <OverviewBar header={header} title={name} goBack={navigation.goBack} />
    </Screen>
  );
}

type GroupWorkoutsProps = {
  /**
   * Missing when the tab's group has no children.
   */
  workouts?: Workout[];
  homeOnly: boolean;
  /**
   * Made once by the screen and shared by the lists of all tabs.
   */
  open: ReturnType<typeof useOpenWorkout>;
};

function GroupWorkouts({ workouts, homeOnly, open }: GroupWorkoutsProps) {
  // Gets the full list whatever the switch says, so flipping it changes only the filter below and
  // not what the hook works on.
  const all = useNamedTrainers(workouts);
  // Home workouts are picked by is_home_workout, and one without that flag is left out while the
  // switch is on. If 3 of 10 workouts carry it, the list goes from 10 rows to 3 and back without
  // loading anything.
  return (
    <TabbedList
      data={homeOnly ? all.filter((workout) => workout.is_home_workout) : all}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <WorkoutListItem
          workout={item}
          onPress={(workout) => open(workout, { workoutGroupName: workout.name })}
          subtitleFormat={WorkoutListItemSubtextFormat.TRAINER_AND_DIFFICULTY}
        />
      )}
    />
  );
}
