import { WorkoutTypes } from '@/constants/enums';
import { workoutTypeFullDisplayNames as sections } from '@/constants/workoutTypes';

const descriptions = new Map<string, string>([
  [sections.CHALLENGE, 'Push yourself to new limits!'],
  [sections.FIFTEEN_MINUTE_WORKOUT, 'No longer than 15 minutes!'],
  [sections.OTHER_WORKOUT, 'A mixture of workouts designed to help you reach your target!'],
  [
    sections.TARGET_AREAS_WORKOUT,
    'Isolation exercises to target more specific areas of your body!',
  ],
  [sections.CATEGORIES, 'Choose your favourite style!'],
]);

/** What a section of the catalogue says under its full name. */
export const getDescriptionForWorkoutType = (section: string) => descriptions.get(section) ?? null;

const headers = new Map([
  ['Fifteen Minute Workout', '15 Minute Workouts'],
  ['Challenge', 'Challenges'],
  ['Stretch And Recover', 'Stretch & Recovery'],
  ['Target Areas Workout', 'Target Areas'],
  ['December Challenge', 'December Challenges'],
]);

export const getAliasedSectionHeader = (title: string) => headers.get(title) ?? title;

const routeNames = new Map([
  ['fifteenminsworkouts', '15 Minute Workouts'],
  ['targetareasworkouts', 'Target Area Workouts'],
  ['otherworkouts', 'Other Workouts'],
]);

/** The section that a link's alias opens. */
export const routeNameForAlias = (alias: string) => routeNames.get(alias) ?? null;

type WithType = { workout_colour?: string | null };

export const isChallenge = (workout?: WithType | null) =>
  workout?.workout_colour === WorkoutTypes.COMPETITION_CHALLENGE;

// Workouts of a competition have their fixed place, so they can be neither planned nor kept.
export const canAddToPlanner = ({ workoutColor }: { workoutColor?: string | null }) =>
  workoutColor !== WorkoutTypes.COMPETITION_CHALLENGE;
export const canAddToFavourite = canAddToPlanner;

/** The number of the flow that follows a completed workout. */
export const getCompleteFlowForWorkout = (workout?: WithType | null) =>
  isChallenge(workout) ? 1 : 0;
