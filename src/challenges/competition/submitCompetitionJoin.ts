import { Errors } from '@/constants/texts';
import { getTrainerFullName } from '@/helpers/trainers';
import { reloadPlanner } from '@/planner/api/loadPlannerWeek';
import { getUserGuide } from '@/programs/api/userGuide';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiFailure } from '@/services/api/ApiClient';
import { isRefusal } from '@/services/api/isRefusal';
import {
  setCompetitionChallengeGoalForBraze,
  setCompetitionChallengeNameForBraze,
} from '@/services/messaging/attributes';
import { setTrackingInfo } from '@/store/offlineData/training';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { joinChallenge } from '../api/challenges';
import {
  getCompetitionChallengeRegistration,
  type JoinAnswers,
  joinDjangoCompetitionChallenge,
  switchDjangoCompetitionChallenge,
} from '../api/registrations';
import { storeCompetitionWorkouts } from '../state/competitionChallenge';
import type { Challenge, ChallengeGoal, SubChallenge } from '../types';

export type CompetitionJoin = {
  competition: Challenge;
  subChallenge: SubChallenge;
  difficulty: string;
  answers: JoinAnswers;
  goal?: ChallengeGoal;
  /** She has a registration, which moves to this part of the competition. */
  isSwitch?: boolean;
  email: string;
};

type Outcome = 'joined' | 'refused' | 'switch refused';

/** Registers the member to a part of a competition, and joins the challenge that stands around it. */
export const submitCompetitionJoin =
  (join: CompetitionJoin) =>
  async (dispatch: AppDispatch): Promise<Outcome> => {
    const { competition, subChallenge, answers, difficulty, goal, email } = join;
    const outcome = await (join.isSwitch ? moveRegistration(join) : register(join));
    if (outcome !== 'joined') return outcome;
    // Her program has made way for the new workouts.
    dispatch(reloadPlanner());
    dispatch(getUserGuide()).catch(() => {});

    const isInChallenge =
      join.isSwitch || (await joinChallenge(email, competition.id, competition.name));
    // She is registered all the same. The competition's page offers to join again.
    if (!isInChallenge) dispatch(tellFailure(Errors.JOIN_CHALLENGE_ERROR));

    setCompetitionChallengeNameForBraze(competition.name);
    if (goal) {
      Analytics.set({ 'Competition Challenge Goal': goal.title });
      setCompetitionChallengeGoalForBraze(goal.title);
    }
    // Those of a former registration.
    dispatch(storeCompetitionWorkouts([]));
    dispatch(
      setTrackingInfo({
        'Competition Challenge Name': subChallenge.name,
        'Competition Challenge Trainer Name': getTrainerFullName(subChallenge.trainers?.[0]),
        'Competition Challenge Difficulty': difficulty,
        'Competition Challenge Optional Workout': answers.optional_workout_type,
        'Competition Challenge Goal': subChallenge.goal?.title,
      }),
    );
    return 'joined';
  };

/** A former competition may still hold her registration, which then moves here. */
async function register(join: CompetitionJoin): Promise<Outcome> {
  const [error] = await post(join);
  if (!error) return 'joined';
  if (isRegisteredAlready(error)) return moveRegistration(join);
  return (await isThere(join, error)) ? 'joined' : 'refused';
}

/** She may be registered although the answer was lost. */
async function isThere({ subChallenge }: CompetitionJoin, error: ApiFailure) {
  if (isRefusal(error)) return false;
  const [, response] = await getCompetitionChallengeRegistration();
  return response?.data.some((one) => one.competition_challenge.id === subChallenge.id) ?? false;
}

async function moveRegistration(join: CompetitionJoin): Promise<Outcome> {
  const { subChallenge, difficulty, answers } = join;
  const [failure, response] = await getCompetitionChallengeRegistration();
  if (failure) return 'switch refused';
  const [registration] = response.data;
  const [error] = registration
    ? await switchDjangoCompetitionChallenge(
        subChallenge.trainers?.[0] ?? {},
        subChallenge,
        difficulty,
        registration.id,
        answers,
      )
    : await post(join);
  return error && !(await isThere(join, error)) ? 'switch refused' : 'joined';
}

const post = ({ subChallenge, difficulty, answers }: CompetitionJoin) =>
  joinDjangoCompetitionChallenge(
    subChallenge.trainers?.[0] ?? {},
    subChallenge,
    difficulty,
    answers,
  );

function isRegisteredAlready({ data }: ApiFailure) {
  const { non_field_errors: reasons } = (data ?? {}) as { non_field_errors?: unknown };
  return (
    Array.isArray(reasons) &&
    reasons.join('').includes('is already is registered to competition challenge')
  );
}
