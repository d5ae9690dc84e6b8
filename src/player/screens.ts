import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { PreviewExerciseParams } from './PreviewExerciseScreen';
import type { WorkoutSwapExerciseParams } from './swap/WorkoutSwapExercise';

export interface PlayerParamList {
  PreviewExerciseScreen: PreviewExerciseParams;
  WorkoutSwapExercise: WorkoutSwapExerciseParams;
}

export const playerScreens: ScreensOf<PlayerParamList> = {
  PreviewExerciseScreen: {
    screen: async () => (await import('./PreviewExerciseScreen')).PreviewExerciseScreen,
  },
  WorkoutSwapExercise: {
    screen: async () => (await import('./swap/WorkoutSwapExercise')).WorkoutSwapExercise,
  },
};
