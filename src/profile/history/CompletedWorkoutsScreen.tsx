import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { HistorySearchPage, Samples } from './HistorySearchPage';
import { NextWorkoutCard } from './NextWorkoutCard';

export const CompletedWorkoutsScreen = ({ navigation }: ScreenProps<'CompletedWorkouts'>) => (
  <HistorySearchPage
    navigation={navigation}
    title="Completed Workouts"
    placeholder="Search Completed Workouts"
    filterTitle="Filter Completed Workouts"
  >
    <Samples title="Challenges">
      <NextWorkoutCard cardTitle="300 Reps Abs Workout" hideActionButton />
    </Samples>
    <Samples title="Gym Guide Phase 1">
      <NextWorkoutCard cardTitle="Week 2: Pull Day" hideActionButton />
    </Samples>
    <Samples title="Gym Guide Phase 1">
      <NextWorkoutCard cardTitle="Week 2: Pull Day" hideActionButton />
    </Samples>
  </HistorySearchPage>
);
