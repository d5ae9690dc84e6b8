/*
 * Finds a colour for a workout type in one fixed table, and shapes it for gradients and for
 * borders in the planner.
 */
import { WorkoutTypes } from '@/constants/enums';
import { PRIMARY_THEME } from './theme';

const { WarmYellow, IceBlue } = PRIMARY_THEME.COLOUR.Primary;
const { TurquoiseLightOpaque } = PRIMARY_THEME.COLOUR.Secondary;

/**
 * The key type admits null and undefined, so a missing type can be looked up without a check.
 * Neither is in the table, so both end at `IceBlue`.
 */
const colours = new Map<string | null | undefined, string>([
  [WorkoutTypes.CHALLENGE, WarmYellow],
  [WorkoutTypes.COMPETITION_CHALLENGE, WarmYellow],
  [WorkoutTypes.GUIDE_CHALLENGE, WarmYellow],
  [WorkoutTypes.FIFTEEN_MINUTE_WORKOUT, TurquoiseLightOpaque],
  [WorkoutTypes.STRETCH_AND_RECOVER, TurquoiseLightOpaque],
  [WorkoutTypes.FULL_BODY, TurquoiseLightOpaque],
  [WorkoutTypes.CARDIO, TurquoiseLightOpaque],
  [WorkoutTypes.OTHER_WORKOUT, TurquoiseLightOpaque],
  [WorkoutTypes.RUNNING, TurquoiseLightOpaque],
  [WorkoutTypes.TARGET_AREAS_WORKOUT, TurquoiseLightOpaque],
  [WorkoutTypes.ON_DEMAND, TurquoiseLightOpaque],
  [WorkoutTypes.YOGA, TurquoiseLightOpaque],
  [WorkoutTypes.BARRE, TurquoiseLightOpaque],
]);

/** Workouts of a program have no type and take the colour of the rest. */
export const getColorForType = (type?: string | null) => colours.get(type) ?? IceBlue;

/**
 * Both ends are the same colour, so the gradient comes out as an even surface.
 */
export const getGradientStyleForType = (type?: string | null) =>
  [getColorForType(type), getColorForType(type)] as const;

/**
 * `workout_colour` is looked up as a type and not drawn as a colour: a value that the table lacks
 * gives `IceBlue`.
 */
export const getPlannerWorkoutBorderStyle = (workout: { workout_colour?: string | null }) => ({
  borderWidth: 2,
  borderColor: getColorForType(workout.workout_colour),
});
