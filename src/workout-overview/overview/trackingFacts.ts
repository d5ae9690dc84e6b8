import {
  canLogGuideChallengeWorkout,
  getGuideChallengeWorkoutAnalytics,
} from '@/helpers/guideChallenges';
import { getTrainerFullName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import { analyticsProps, userPropValues } from '@/services/analytics/events';
import type { RootState } from '@/store/rootReducer';
import { getWorkoutPropsForTracking } from '@/workout/rules/workoutTracking';
import type { LiveWorkout, UserWorkout, WorkoutExercise } from '@/workout/types';
import type { ShownWorkout, WorkoutOverviewParams } from './OverviewParams';

const { YES, NO, NONE } = userPropValues;

type Opened = {
  /** As much as is known of it. */
  workout: ShownWorkout;
  userWorkout?: UserWorkout | null;
  params: WorkoutOverviewParams;
};

/** What product analytics learns with each event of an overview and its player. */
export function productFacts(
  { workout, userWorkout, params }: Opened,
  extra: Record<string, unknown>,
  { guides, offlineData }: RootState,
) {
  const { userGuideChallenge } = guides;
  const isFavourite = offlineData.profileData.favourite_workouts?.includes(workout.id);
  return {
    [analyticsProps.WORKOUT_ID]: workout.id,
    [analyticsProps.WORKOUT_NAME]: workout.name,
    [analyticsProps.WORKOUT_LENGTH]: workout.workout_length?.max ?? NONE,
    [analyticsProps.IS_NEW]: !!workout.is_new,
    [analyticsProps.OFFLINE]: !!params.offline,
    [analyticsProps.GUIDE_WORKOUT]: !!userWorkout?.is_guide_workout,
    [analyticsProps.TRAINER_NAME]: getTrainerFullName(workout.trainer),
    [analyticsProps.FAVOURITED]: isFavourite ? YES : NO,
    [analyticsProps.WORKOUT_CATEGORY]: feUnitTypeFormat(workout.workout_colour) || NONE,
    [analyticsProps.LIVE_WORKOUT]: false,
    [analyticsProps.CHALLENGE_NAME]: params.challenge?.name ?? NONE,
    ...(!params.offline && { [analyticsProps.HOT_THIS_WEEK]: !!params.hotThisWeek }),
    ...extra,
    ...(canLogGuideChallengeWorkout(workout) &&
      userGuideChallenge &&
      getGuideChallengeWorkoutAnalytics(userGuideChallenge)),
    ...(userWorkout?.is_competition_challenge_workout &&
      offlineData.competitionChallengeTrackingInfo),
  };
}

/** What customer data learns of the workout. The exercises are those that she does. */
export const standardFacts = (
  { workout, params }: Opened,
  exercises: WorkoutExercise[],
  state: RootState,
) => ({
  is_workout_downloaded: String(workout.id) in state.offlineData.savedSessions,
  ...getWorkoutPropsForTracking(
    { ...workout, exercises } as LiveWorkout,
    state.offlineData.profileData.favourite_workouts,
  ),
  ...params.trackingData,
  ...programFact(params.challenge?.name, state),
});

/** The program that the running workout belongs to. */
function programFact(
  challengeName: string | undefined,
  { workoutInProgress, userGuide, guides }: RootState,
) {
  const { userWorkout } = workoutInProgress;
  if (userWorkout?.is_guide_workout) {
    return { workout_program_name: userGuide.userGuide?.guide.name };
  }
  if (userWorkout?.is_competition_challenge_workout) {
    return { workout_challenge_name: challengeName };
  }
  if (userWorkout?.is_guide_challenge_workout) {
    const registered = guides.userGuideChallenge?.guide_challenge.name;
    return { workout_onboarding_challenge_name: registered ?? challengeName };
  }
  return {};
}
