import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { reloadPlanner } from '@/planner/api/loadPlannerWeek';
import { Analytics } from '@/services/analytics/Analytics';
import {
  setCompetitionChallengeGoalForBraze,
  setCompetitionChallengeNameForBraze,
} from '@/services/messaging/attributes';
import { setTrackingInfo } from '@/store/offlineData/training';
import type { AppDispatch, RootState } from '@/store/store';
import { quitChallenge } from '../api/challenges';
import {
  getCompetitionChallengeRegistration,
  quitCompetitionChallenge,
} from '../api/registrations';
import { subChallengeOf } from '../rules/subChallenges';
import { setFinalWorkoutId, storeCompetitionWorkouts } from '../state/competitionChallenge';
import type { Challenge } from '../types';

/**
 * Leaves a competition: first its workouts, then the challenge itself. Gives whether she has left; after a refusal
 * the next try goes on from there.
 */
export const quitCompetition =
  (competition: Challenge, email: string, onUnregistered: () => void) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const [failure, response] = await getCompetitionChallengeRegistration();
    if (failure) return false;
    const { data: registrations } = response;
    const own = registrations.find((one) => subChallengeOf(competition.subChallenges, one));
    if (own) {
      if (!(await unregister(own.id))) return false;
      onUnregistered();
      dispatch(storeCompetitionWorkouts([]));
      dispatch(reloadPlanner());
    }
    if (!(await quitChallenge(email, competition.id, competition.name))) return false;

    // What the app holds of her competition may be that of another one, in which she stays.
    if (registrations.some((one) => one !== own)) {
      const left = { 'Competition Challenge Name': competition.name };
      Analytics.track('Competition Challenge Quit', left, true);
      return true;
    }
    const { competitionChallengeTrackingInfo } = getState().offlineData;
    setCompetitionChallengeNameForBraze();
    setCompetitionChallengeGoalForBraze();
    Analytics.track('Competition Challenge Quit', competitionChallengeTrackingInfo ?? {}, true);
    dispatch(setTrackingInfo(null));
    dispatch(setFinalWorkoutId(null));
    return true;
  };

/** Tells whether the registration has ended: now, or earlier although that answer was lost. */
async function unregister(registration: number) {
  const [error] = await quitCompetitionChallenge(registration);
  if (!error || error.status === HTTP_STATUS_CODE_NOT_FOUND) return true;
  const [, response] = await getCompetitionChallengeRegistration();
  return response?.data.every(({ id }) => id !== registration) ?? false;
}
