import { NavigationScreens } from '@/constants/routes';
import { type HandedOver, handOver } from '@/shell/navigation/handOver';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { ExerciseGroup, UserWorkout, Workout, WorkoutGroupInfo } from './types';

/** The totals of the circuits of a workout. The time is in seconds. */
export type CircuitGuideData = {
  totalRounds: number;
  totalCircuits: number;
  totalTimeOnAllCircuits: number;
};

/** A workout that is over, with all that the completion screen shows and reports. */
export type CompletedWorkout = {
  workout: Partial<Workout> & Pick<Workout, 'id'>;
  userWorkout?: UserWorkout | null;
  /** It ran from its saved copy. */
  offline?: boolean;
  exerciseGroups: ExerciseGroup[];
  /** Ids of the exercises that were done. */
  workoutExercises: number[];
  /** Groups that were done for time, with the seconds that they took. */
  completedWorkoutGroupData: Record<string, WorkoutGroupInfo & { totalTimeSpent: number }>;
  // ISO 8601
  startDate?: string;
  endDate: string;
  /** The moment it began, also when it was interrupted since and its time is counted anew. */
  sessionId?: string | null;
  /** Called once. */
  onWorkoutComplete?: () => void;
  /** The completion is recorded already. */
  skipCompletionTracking: boolean;
  isPostGuideBenchmark?: boolean;
  compareBenchmarkForWorkout?: number | null;
  isCircuitGuide?: boolean;
  circuitGuideData?: CircuitGuideData;
};

export type WorkoutCompleteParams = {
  finished: HandedOver<CompletedWorkout>;
  /** Shows a way back. Otherwise there is none. */
  goBack?: boolean;
  /** Written by the screen itself. Until then links wait, and so does the end of a session. */
  isReported?: boolean;
};

/** Leads from a workout that is over to the screen that records it. */
export function openWorkoutComplete(navigation: Navigation, finished: CompletedWorkout) {
  const params: WorkoutCompleteParams = { finished: handOver(finished) };
  navigation.navigate(NavigationScreens.WORKOUT_COMPLETE, params);
}
