import { createContext, use } from 'react';

type Props = Record<string, unknown>;

export type StandardWorkout = {
  /** Tells customer data of an event, with the facts of the workout. */
  trackStandardWorkoutEvent(event: string, extra?: Props): void;
  /** What is told of the workout, and if wanted of the exercise that she is at. */
  getPropsForStandardWorkoutEvent(extra?: Props, withExercise?: boolean): Props | undefined;
};

/** What the screen around a player knows of its workout. */
export const StandardWorkoutContext = createContext<StandardWorkout>({
  trackStandardWorkoutEvent: () => {},
  getPropsForStandardWorkoutEvent: () => undefined,
});

export const useStandardWorkout = () => use(StandardWorkoutContext);
