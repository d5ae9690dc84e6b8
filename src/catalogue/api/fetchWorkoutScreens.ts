import { askForWorkouts } from './askForWorkouts';

/** A page to read before a workout. */
export type WorkoutIntroScreen = {
  /** One of `WORKOUT_SCREEN_TYPE`. */
  type: string;
  title: string;
  subtitle: string;
  /** HTML */
  content: string;
  videoUrl?: string | null;
  imageUrl?: string | null;
  /** How to rate an effort. */
  rpe?: {
    type: string;
    title: string;
    /** HTML */
    description: string;
    imageUrl?: string | null;
  } | null;
};

/** The pages in the order in which they are read; null when the call fails. */
export const fetchWorkoutScreens = (workoutId: string) =>
  askForWorkouts<WorkoutIntroScreen[]>('screens', [], 'getWorkoutScreens', GET_WORKOUT_SCREENS, {
    workoutId,
  });

const GET_WORKOUT_SCREENS = `
  query getWorkoutScreens($workoutId: String!) {
    Workouts {
      screens(workoutId: $workoutId) {
        title
        subtitle
        type
        content
        videoUrl
        imageUrl
        rpe { description title type imageUrl }
      }
    }
  }
`;
