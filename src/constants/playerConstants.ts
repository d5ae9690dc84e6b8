// Entries of the content data that explain the scale of effort
export const CDHeaders = { RPE_HEADER: 'workout.group.rpe.header' } as const;
export const CDDescriptions = { RPE_DESCRIPTION: 'workout.group.rpe.description' } as const;

/** A swipe longer than the device's height divided by this moves to another exercise. */
export const SNAP_TOLERANCE = 5;

/** How long the cards take to move to another exercise, in milliseconds. */
export const DECK_MOVE = 750;

/** Where the device keeps a workout that is under way. */
export const WORKOUT_IN_PROGRESS_KEY = 'workoutInProgress';

/** For short effects. */
export const PlayerDefaultOptions = { mixWithOthers: true, category: 'Ambient' } as const;
/** For what the trainer says. */
export const WorkoutAudioOptions = { mixWithOthers: true, category: 'Playback' } as const;
