import { flag, record } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { WorkoutCompleteParams } from '@/workout/openWorkoutComplete';
import type { WorkoutOverviewParams } from './overview/OverviewParams';
import type { BenchmarkResultsParams } from './results/BenchmarkResultsScreen';

export interface WorkoutOverviewParamList {
  WorkoutOverview: WorkoutOverviewParams;
  WorkoutComplete: WorkoutCompleteParams;
  BenchmarkResults: BenchmarkResultsParams;
}

export const workoutOverviewScreens: ScreensOf<WorkoutOverviewParamList> = {
  WorkoutOverview: {
    screen: async () => (await import('./overview/WorkoutOverviewScreen')).WorkoutOverviewScreen,
    record: 'workout',
    byLink: { workout: record, offline: { optional: flag } },
    isBusy: ({ workoutStarted, showInProgress, resumeWorkout }) =>
      workoutStarted === true || showInProgress === true || !!resumeWorkout,
  },
  WorkoutComplete: {
    screen: async () => (await import('./complete/WorkoutCompleteScreen')).WorkoutCompleteScreen,
    record: 'finished',
    gestureEnabled: false,
    isModal: true,
    isBusy: ({ isReported }) => !isReported,
  },
  BenchmarkResults: {
    screen: async () => (await import('./results/BenchmarkResultsScreen')).BenchmarkResultsScreen,
    record: 'finished',
    gestureEnabled: false,
  },
};
