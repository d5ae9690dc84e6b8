import { Analytics } from '@/services/analytics/Analytics';
import type { AppDispatch } from '@/store/store';
import { isCompetitionChallengePlanWorkout } from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';
import { deleteUserWorkout, hideGuideWorkout } from '../api/changePlanner';
import { entryFacts } from '../api/plannerEvents';
import type { PlannerWeek } from '../api/plannerWeek';

/** Of her program or of a competition: such a workout does not go without a question. */
export const isKept = (entry: UserWorkout) =>
  entry.is_guide_workout === true || isCompetitionChallengePlanWorkout(entry);

/** The sheet hides what belongs to her program, and deletes all else. */
export const removeFromSheet =
  (entry: UserWorkout, week: PlannerWeek) => async (dispatch: AppDispatch) => {
    Analytics.track('Remove Workout', {
      ...entryFacts(entry),
      'Is New': Boolean(entry.workout.is_new),
    });
    const change = { ...week, id: entry.id };
    if (entry.is_guide_workout) await dispatch(hideGuideWorkout(change));
    else await dispatch(deleteUserWorkout(change));
  };

/** What is dragged into the trash is only deleted if it belongs to nothing. */
export const removeByDrag =
  (entry: UserWorkout, week: PlannerWeek) => async (dispatch: AppDispatch) => {
    Analytics.track('Remove Workout', {
      ...entryFacts(entry),
      'Guide Workout': Boolean(entry.is_guide_workout),
    });
    const change = { ...week, id: entry.id };
    const isCompetitionChallenge = isCompetitionChallengePlanWorkout(entry);
    await dispatch(
      isKept(entry)
        ? hideGuideWorkout({ ...change, isCompetitionChallenge })
        : deleteUserWorkout(change),
    );
  };
