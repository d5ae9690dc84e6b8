import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch } from '@/store/store';
import { withWorkout } from '@/workout/api/plannedWorkouts';
import type { UserWorkout } from '@/workout/types';
import { competitionRow, groupCompetitionWorkouts } from '../rules/competitionWorkouts';
import { getLockStateForWorkouts } from '../rules/getLockStateForWorkouts';
import { storeCompetitionWorkouts } from '../state/competitionChallenge';
import type {
  ChallengeTrainer,
  CompetitionChallengeRegistration,
  CompetitionWorkoutGroup,
  SubChallenge,
} from '../types';

const REGISTRATIONS = '/workouts/competition-challenges/registrations/';

/** What she answered, each under the key of its question. */
export type JoinAnswers = Record<string, string>;

/** The competitions that the member takes part in, the current one first. */
export const getCompetitionChallengeRegistration = () =>
  fetchList<CompetitionChallengeRegistration>(REGISTRATIONS, {
    check: (registration) => (registration.competition_challenge ? registration : null),
  });

/** Loads the workouts of a registration, in their groups. After a failure the store keeps what it has. */
export const getCompetitionChallengeWorkouts =
  (registrationId: number, { release_hour, use_user_local_time }: SubChallenge) =>
  async (dispatch: AppDispatch): Promise<CompetitionWorkoutGroup[]> => {
    const [, response] = await fetchList<UserWorkout>(
      path`/workouts/competition-challenges/registrations/${registrationId}/user_workouts/`,
      {
        payload: { user_competition_challenge_registration_id: registrationId },
        check: withWorkout,
      },
    );
    if (!response) return [];

    const rows = response.data.map(competitionRow);
    const { workouts } = getLockStateForWorkouts(rows, release_hour, use_user_local_time);
    const groups = groupCompetitionWorkouts(workouts);
    dispatch(storeCompetitionWorkouts(groups));
    return groups;
  };

const wish = (
  trainer: Partial<ChallengeTrainer>,
  { id }: Pick<SubChallenge, 'id'>,
  difficulty: string,
  answers: JoinAnswers,
) => ({
  competition_challenge: id,
  trainer: trainer.id,
  difficulty,
  to_move_user_guide_workouts: true,
  ...answers,
});

export const joinDjangoCompetitionChallenge = (
  trainer: Partial<ChallengeTrainer>,
  challenge: Pick<SubChallenge, 'id'>,
  difficulty: string,
  answers: JoinAnswers,
) =>
  api.fetch(REGISTRATIONS, {
    method: 'post',
    payload: wish(trainer, challenge, difficulty, answers),
  });

/** Moves a registration to another part of the competition. */
export const switchDjangoCompetitionChallenge = (
  trainer: Partial<ChallengeTrainer>,
  challenge: Pick<SubChallenge, 'id'>,
  difficulty: string,
  registrationId: number,
  answers: JoinAnswers,
) =>
  api.fetch(path`/workouts/competition-challenges/registrations/${registrationId}/`, {
    method: 'patch',
    payload: wish(trainer, challenge, difficulty, answers),
  });

export const quitCompetitionChallenge = (registrationId: number) =>
  api.fetch(path`/workouts/competition-challenges/registrations/${registrationId}/unregister/`, {
    method: 'post',
    payload: {},
  });
