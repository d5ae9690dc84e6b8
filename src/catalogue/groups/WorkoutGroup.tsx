/*
 * Shows the workouts of a group under a heading, with a switch that narrows them to those for
 * home. The whole group comes with the route, so nothing is fetched for it here. The full list
 * gets its trainers first, the home list is filtered from that, and the switch picks which of the
 * two feeds both the rows and the count in the subtitle.
 */
import { useState } from 'react';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { WorkoutsText } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { Workout } from '@/workout/types';
import { useOpenWorkout } from '@/workout/useOpenWorkout';
import { GroupHeading } from './GroupHeading';
import { useGroupOpened } from './useGroupOpened';
import { useNamedTrainers } from './useNamedTrainers';
import { WorkoutListItem } from './WorkoutListItem';

export type WorkoutGroupParams = {
  /**
   * Every field may be missing, so the name, the colour and the children are all read as optional.
   */
  workoutGroup: Omit<Partial<Workout>, 'exercises'>;
  workoutGroupName?: string | null;
};

/** Workouts that belong together. */
export function WorkoutGroup({ navigation, route }: ScreenProps<'WorkoutGroup'>) {
  const { workoutGroup: group } = route.params;
  const [homeOnly, setHomeOnly] = useState(false);
  const all = useNamedTrainers(group.children);
  // Of eight workouts with three for home, the switch is offered, and turning it on shows three
  // rows and a count of 3. With none or all eight for home it is hidden, since it would empty the
  // list or change nothing.
  const forHome = all.filter((workout) => workout.is_home_workout);
  const shown = homeOnly ? forHome : all;
  // One handler serves all rows. They are memoised, so a handler that changed would draw each of
  // them again.
  const open = useOpenWorkout(navigation);
  useGroupOpened(group.name);

  return (
    <Screen navigation={navigation} bar={null} underBar testID="workoutGroupScreen">
      <ParallaxOverviewList
        workout={group}
        workoutColour={group.workout_colour}
        hideCalendarIcon
        goBack={navigation.goBack}
        listData={shown}
        keyExtractor={({ id }) => String(id)}
        renderListHeaderComponent={(scrollY) => (
          <GroupHeading
            title={group.name}
            subtitle={`${shown.length} ${WorkoutsText.WORKOUTS}`}
            hideSwitch={forHome.length === 0 || forHome.length === all.length}
            switchValue={homeOnly}
            onSwitchChanged={setHomeOnly}
            description={group.description}
            scrollY={scrollY}
          />
        )}
        renderFlatlistItem={({ item }) => (
          <WorkoutListItem
            workout={item}
            onPress={open}
            subtitleFormat={WorkoutListItemSubtextFormat.DURATION_AND_DIFFICULTY}
            subtitleColour={PrimaryColour.ActiveBlue}
          />
        )}
      />
    </Screen>
  );
}
