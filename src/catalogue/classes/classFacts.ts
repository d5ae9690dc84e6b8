/*
 * Builds the flat set of properties that goes to product analytics with an event of a class. Both
 * exported functions start from the same shared facts and differ in what they add and in the order
 * of their spreads, which decides who wins. For a class of the library the event overrides the
 * record and guide challenge data overrides both; for a video the record overrides the event,
 * which overrides the competition challenge data. They read state only through their arguments, so
 * the caller must pass the current one.
 */
import {
  canLogGuideChallengeWorkout,
  getGuideChallengeWorkoutAnalytics,
} from '@/helpers/guideChallenges';
import { getTrainerFullName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import type { EventProps } from '@/services/analytics/Analytics';
import { analyticsProps, userPropValues } from '@/services/analytics/events';
import type { RootState } from '@/store/rootReducer';
import type { LiveWorkout, UserWorkout } from '@/workout/types';

const { YES, NO, NONE } = userPropValues;

/**
 * Without a planner entry, be it null or left out, the optional chaining below gives false for the
 * guide flag and adds no challenge data.
 */
type Told = { workout: LiveWorkout; userWorkout?: UserWorkout | null };
type Known = Pick<RootState, 'guides' | 'offlineData'>;

/**
 * A missing list of favourites counts as NO. The flag for a new class is made a real boolean, so
 * an absent is_new is sent as false.
 */
const sharedFacts = (workout: LiveWorkout, { offlineData }: Known) => ({
  [analyticsProps.WORKOUT_ID]: workout.id,
  [analyticsProps.WORKOUT_NAME]: workout.name,
  [analyticsProps.IS_NEW]: !!workout.is_new,
  [analyticsProps.TRAINER_NAME]: getTrainerFullName(workout.trainer),
  [analyticsProps.WORKOUT_DIFFICULTY]: workout.difficulty,
  [analyticsProps.FAVOURITED]: offlineData.profileData.favourite_workouts?.includes(workout.id)
    ? YES
    : NO,
});

// What product analytics learns with each event of a class. Where two things have one name, the last one counts.

/** Of a class of the library, or of a guide challenge. */
export const onDemandFacts = (
  { workout, userWorkout }: Told,
  extra: EventProps,
  known: Known,
): EventProps => ({
  ...sharedFacts(workout, known),
  [analyticsProps.WORKOUT_LENGTH]: workout.workout_duration_minutes,
  [analyticsProps.GUIDE_WORKOUT]: !!userWorkout?.is_guide_workout,
  [analyticsProps.WORKOUT_CATEGORY]: feUnitTypeFormat(workout.workout_colour) || NONE,
  [analyticsProps.LIVE_WORKOUT]: true,
  ...extra,
  ...(canLogGuideChallengeWorkout(workout) &&
    known.guides.userGuideChallenge &&
    getGuideChallengeWorkoutAnalytics(known.guides.userGuideChallenge)),
});

/** Of a workout on video. */
export const videoFacts = (
  { workout, userWorkout }: Told,
  extra: EventProps,
  known: Known,
): EventProps => ({
  ...(userWorkout?.is_competition_challenge_workout &&
    known.offlineData.competitionChallengeTrackingInfo),
  ...extra,
  ...sharedFacts(workout, known),
  [analyticsProps.WORKOUT_LENGTH]: workout.workout_length?.max || NONE,
  [analyticsProps.GUIDE_WORKOUT]: !!workout.is_guide_workout,
  [analyticsProps.WORKOUT_CATEGORY]: feUnitTypeFormat(workout.workout_colour),
  [analyticsProps.VIDEO_WORKOUT]: true,
});
