import {
  groupGuideChallengeUserWorkouts,
  groupGuideChallengeWorkouts,
} from '@/helpers/guideChallenges';
import { present } from '@/helpers/lists';
import { getConditionalRequestParams } from '@/helpers/requestParams';
import { reloadPlanner } from '@/planner/api/loadPlannerWeek';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { isRefusal } from '@/services/api/isRefusal';
import { path } from '@/services/api/path';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ApiError } from '@/services/profile/ApiError';
import type { AppDispatch, RootState } from '@/store/store';
import { withWorkout } from '@/workout/api/plannedWorkouts';
import type { UserWorkout, Workout } from '@/workout/types';
import { todayOrLater } from '../rules/customise';
import {
  storeGuideChallengeWorkouts,
  storePlannedChallenges,
  storeUserGuideChallenge,
  storeUserGuideChallengeWorkouts,
  userGuideChallengeQuit,
} from '../state/guides';
import type { GuideChallenge, GuideChallengeRegistration } from '../types';
import { getUserGuide } from './userGuide';

const CHALLENGES = '/workouts/guide-challenges/';
const REGISTRATIONS = `${CHALLENGES}registrations/`;

/** The server sends null in place of a text or a list that is empty. */
const readChallenge = (challenge: GuideChallenge): GuideChallenge => ({
  ...challenge,
  name: challenge.name ?? '',
  description: challenge.description ?? '',
  trainers: present(challenge.trainers),
  difficulties: present(challenge.difficulties),
  frequencies: present(challenge.frequencies),
});

const readRegistration = (registration: GuideChallengeRegistration) =>
  registration.guide_challenge
    ? {
        ...registration,
        difficulties: present(registration.difficulties),
        guide_challenge: readChallenge(registration.guide_challenge),
      }
    : null;

/** Loads the guide challenges. */
export const getPlannedChallenges = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<GuideChallenge>(CHALLENGES, { check: readChallenge });
  const [, response] = result;
  if (response?.data.length) dispatch(storePlannedChallenges(response.data));
  return result;
};

/** Loads the workouts of a challenge as it is offered with a choice. */
export const getWorkoutsForGuideChallenge =
  (id: number, difficulty?: string | null, frequency?: string | null) =>
  async (dispatch: AppDispatch) => {
    const result = await fetchList<Workout>(`${CHALLENGES}workouts/`, {
      payload: { guide_challenge: id, ...choice(difficulty, frequency) },
    });
    const [, response] = result;
    if (response) {
      dispatch(storeGuideChallengeWorkouts(id, groupGuideChallengeWorkouts(response.data)));
    }
    return result;
  };

/** The workouts of a challenge for a choice, in their groups. The store keeps those of the last choice alone. */
export const findGuideChallengeGroups =
  (id: number, difficulty?: string | null, frequency?: string | null) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const [failure] = await dispatch(getWorkoutsForGuideChallenge(id, difficulty, frequency));
    if (failure) return [failure, null] as const;
    return [null, { data: getState().guides.guideChallengeWorkouts[id] ?? [] }] as const;
  };

const fetchRegistrations = () =>
  fetchList<GuideChallengeRegistration>(REGISTRATIONS, { check: readRegistration });

/** Loads the challenge that the member takes part in, which is the first of the answer. */
export const loadUserGuideChallenge = () => async (dispatch: AppDispatch) => {
  const result = await fetchRegistrations();
  const [, response] = result;
  const registration = response?.data[0];
  if (registration) {
    TrackingServices.Mparticle.setTrackingPropsForUserGuideChallenge(registration);
  }
  if (response) dispatch(storeUserGuideChallenge(registration ?? null));
  return result;
};

/** The same, for those who don't ask why there is none. */
export const getUserGuideChallenge = () => async (dispatch: AppDispatch) => {
  const [, response] = await dispatch(loadUserGuideChallenge());
  return response?.data[0] ?? null;
};

/** Whether she has a challenge and a program. What the store lacks is loaded first; fails when that does. */
export const findRunningPlans = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getState().guides.userGuideChallenge) {
    const [error, response] = await dispatch(loadUserGuideChallenge());
    if (!response) throw error ?? new ApiError();
  }
  if (getState().userGuide.userGuide === undefined) await dispatch(getUserGuide());
  const { guides, userGuide } = getState();
  if (userGuide.userGuide === undefined) throw new ApiError();
  return {
    hasChallenge: Boolean(guides.userGuideChallenge),
    hasProgram: Boolean(userGuide.userGuide),
  };
};

/** Loads what is planned of the member's challenge. */
export const getUserGuideChallengeWorkouts =
  (registrationId: number) => async (dispatch: AppDispatch) => {
    const result = await fetchList<UserWorkout>(
      path`/workouts/guide-challenges/registrations/${registrationId}/user_workouts/`,
      { check: withWorkout },
    );
    const [error, response] = result;
    if (response) {
      dispatch(storeUserGuideChallengeWorkouts(groupGuideChallengeUserWorkouts(response.data)));
    } else if (isRefusal(error)) {
      // She may have left it on another device.
      await dispatch(loadUserGuideChallenge());
    }
    return result;
  };

/** Joins a challenge, in the place of a running one. Her program can wait until its end. */
export const registerToGuideChallenge =
  (
    challenge: GuideChallenge,
    moveProgram: boolean,
    startDate?: string | null,
    difficulty?: string | null,
    frequency?: string | null,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const former = getState().guides.userGuideChallenge?.id;
    const [error, response] = await api.fetch<GuideChallengeRegistration | null>(REGISTRATIONS, {
      method: 'post',
      payload: {
        guide_challenge: challenge.id,
        to_move_user_guide_workouts: moveProgram,
        ...choice(difficulty, frequency),
        ...(startDate && { start_date: todayOrLater(startDate, Date.now()) }),
      },
    });
    let registration = response?.data?.id ? response.data : undefined;
    if (!registration && !isRefusal(error)) {
      // She may have joined although the answer was lost.
      const [, loaded] = await dispatch(loadUserGuideChallenge());
      registration = loaded?.data.find(
        ({ id, guide_challenge }) => id !== former && guide_challenge.id === challenge.id,
      );
    }
    if (!registration) return [error ?? response ?? new ApiError(), null] as const;
    dispatch(reloadPlanner());
    dispatch(
      storeUserGuideChallenge({
        ...registration,
        difficulties: present(registration.difficulties),
        guide_challenge: challenge,
      }),
    );
    // Its workouts have new days.
    if (moveProgram) dispatch(getUserGuide()).catch(() => {});
    return [null, { data: registration }] as const;
  };

/** Gives the error alone, which is null when she has left the challenge. */
export const quitUserGuideChallenge = (registrationId: number) => async (dispatch: AppDispatch) => {
  const [error, response] = await api.fetch(
    path`/workouts/guide-challenges/registrations/${registrationId}/unregister/`,
    { method: 'post' },
  );
  if (response) {
    dispatch(userGuideChallengeQuit());
  } else {
    // She may have left it on another device, or only the answer was lost.
    const [, hers] = await fetchRegistrations();
    if (!hers || hers.data.some(({ id }) => id === registrationId)) return [error] as const;
    dispatch(storeUserGuideChallenge(hers.data[0] ?? null));
  }
  dispatch(reloadPlanner());
  return [null] as const;
};

const choice = (difficulty?: string | null, workout_frequency?: string | null) =>
  getConditionalRequestParams({ difficulty, workout_frequency });
