import { getISODay } from 'date-fns/getISODay';
import { HTTP_STATUS_CODE_BAD_REQUEST, HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { GuideText } from '@/constants/texts';
import { dayText, toDate } from '@/helpers/dates';
import { present } from '@/helpers/lists';
import { reloadPlanner } from '@/planner/api/loadPlannerWeek';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ApiFailure, ApiResponse } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { insist } from '@/services/api/insist';
import { isRefusal } from '@/services/api/isRefusal';
import { requireConnection } from '@/services/api/requireConnection';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import {
  setGuideAttributeForBraze,
  setUserTrainerOnBrazeAndMixpanel,
} from '@/services/messaging/attributes';
import { ApiError } from '@/services/profile/ApiError';
import { getCurrentGuideWeek } from '@/services/profile/getCurrentGuideWeek';
import { updateUserProfile } from '@/services/profile/profile';
import type { AppDispatch, RootState } from '@/store/store';
import { withWorkout } from '@/workout/api/plannedWorkouts';
import { todayOrLater } from '../rules/customise';
import { isFetchingUserGuide, userGuideLoaded } from '../state/userGuide';
import type { UserGuide, UserGuideRequest } from '../types';
import { reportTrainerOnce } from './reportTrainerOnce';

const USER_GUIDE = '/users/guide/';

/** Counts what has put another plan in the place of hers. Whatever was asked before that tells of the former one. */
let changes = 0;

/**
 * Loads the member's program, or takes it from the store on request. With her e-mail address it also tells the outside
 * services who her trainer is, once.
 */
export const getUserGuide = (email?: string | null, useStored = false) =>
  requireConnection(async (dispatch, getState) => {
    const { userGuide: stored } = getState().userGuide;
    if (useStored && stored) return stored;

    dispatch(isFetchingUserGuide(true));
    const changesBefore = changes;
    const [error, response] = await api.fetch<UserGuide | null>(USER_GUIDE);
    if (changes !== changesBefore) return getState().userGuide.userGuide;

    const userGuide = readUserGuide(response);
    if (userGuide || hasNoProgram(error, response)) dispatch(storeUserGuide(userGuide ?? null));
    else dispatch(isFetchingUserGuide(false));
    if (email && userGuide?.guide.trainer) reportTrainerOnce(email, userGuide.guide.trainer);
    refreshWeek(dispatch);
    return userGuide;
  });

/** Her program, asked for as long as the store has none; null when she has none. */
export const findUserGuide = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  await dispatch(getUserGuide(null, true)).catch(() => {});
  const { userGuide } = getState().userGuide;
  return userGuide === undefined
    ? ([new Error('Her program did not come'), null] as const)
    : ([null, { data: userGuide }] as const);
};

/** A program without its record is worth nothing: no screen could show it. */
const readUserGuide = (response: ApiResponse<UserGuide | null> | null) =>
  response?.data?.guide
    ? {
        ...response.data,
        user_workouts: present(present(response.data.user_workouts).map(withWorkout)),
      }
    : undefined;

/** An empty answer says so too. */
const hasNoProgram = (error: ApiFailure | null, response: ApiResponse | null) =>
  response?.data === null ||
  ((error?.status === HTTP_STATUS_CODE_NOT_FOUND ||
    error?.status === HTTP_STATUS_CODE_BAD_REQUEST) &&
    (error.data as { detail?: string } | null)?.detail === 'User has no guide.');

/** Sets the member's program in the place of the former one. Fails when the request does. */
export const setUserGuide =
  (wish: UserGuideRequest) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const former = getState().userGuide.userGuide?.guide;
    const start_date = todayOrLater(wish.start_date, Date.now());
    const [error, response] = await api.fetch<UserGuide | null>(USER_GUIDE, {
      method: 'post',
      payload: { ...wish, start_date },
    });
    const isSet = (found: UserGuide, before?: UserGuide | null) =>
      found.guide.id === wish.guide && found.id !== before?.id;
    const userGuide = readUserGuide(response) ?? (await dispatch(lookAgain(error, isSet)));
    if (!userGuide) {
      Analytics.trackError('SET_USER_GUIDE_FAILURE', error);
      throw error ?? new ApiError();
    }

    dispatch(replaceUserGuide(userGuide));
    // Her planner's weeks begin on the program's first weekday.
    const week_start_day = getISODay(toDate(start_date));
    dispatch(updateUserProfile({ week_start_day })).catch(() => {});
    setGuideAttributeForBraze(userGuide);
    const { name, trainer } = userGuide.guide;
    messagingService.logCustomEvent(analyticsEvent.NEW_GUIDE_SELECTED, {
      'New Guide Name': name,
      'Old Guide Name': former?.name ?? 'None',
    });
    if (trainer?.id !== former?.trainer?.id) setUserTrainerOnBrazeAndMixpanel(trainer);
    return response;
  };

/** Puts the weeks of the program's next phase into her planner. Fails when the request does. */
export const refreshUserGuide = () => async (dispatch: AppDispatch) => {
  const [error, response] = await api.fetch<UserGuide | null>(`${USER_GUIDE}refresh-guide/`, {
    method: 'post',
  });
  const hasMoreWeeks = (found: UserGuide, before?: UserGuide | null) =>
    found.id === before?.id && found.max_week_number > before.max_week_number;
  const userGuide = readUserGuide(response) ?? (await dispatch(lookAgain(error, hasMoreWeeks)));
  if (!userGuide) throw error ?? new ApiError();
  alert('', GuideText.WEEKS_ADDED);
  dispatch(replaceUserGuide(userGuide));
};

/** What was loaded before, of her planner too, tells of the former plan. */
const replaceUserGuide = (userGuide: UserGuide) => (dispatch: AppDispatch) => {
  changes += 1;
  dispatch(reloadPlanner());
  dispatch(storeUserGuide(userGuide));
  refreshWeek(dispatch);
};

/**
 * Without an answer the server may have changed her plan all the same. Her program is loaded again with her planner, and
 * unknown if it does not come. Gives it when the change is done.
 */
const lookAgain =
  (error: ApiFailure | null, isDone: (found: UserGuide, before?: UserGuide | null) => boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (isRefusal(error)) return undefined;
    changes += 1;
    dispatch(reloadPlanner());
    const { userGuide: before } = getState().userGuide;
    await dispatch(getUserGuide()).catch(() => {});
    const { userGuide: found } = getState().userGuide;
    if (found === before) dispatch(userGuideLoaded(undefined));
    return found && found !== before && isDone(found, before) ? found : undefined;
  };

/** Moves a missed workout of her program to today, and all that follow it as far. */
export const shiftUserGuideForward = (userWorkoutId: number) => () =>
  insist(() =>
    api.fetch(`${USER_GUIDE}reset-workouts-to-date/`, {
      method: 'post',
      payload: { reset_to_date: dayText(Date.now()), starting_user_workout: userWorkoutId },
    }),
  );

/** Stores her program, and lets the outside services know. */
export const storeUserGuide = (userGuide: UserGuide | null) => (dispatch: AppDispatch) => {
  dispatch(userGuideLoaded(userGuide));
  if (!userGuide) return;
  TrackingServices.Mparticle.setTrackingPropsForUserGuide(userGuide);
  const properties = {
    'Guide Name': userGuide.guide.name,
    'Guide Frequency': userGuide.workout_frequency,
    'Guide Difficulty': userGuide.difficulty,
  };
  Analytics.set(properties);
  Analytics.registerSuperProperties(properties);
};

const refreshWeek = (dispatch: AppDispatch) => {
  dispatch(getCurrentGuideWeek()).catch(() => {});
};
