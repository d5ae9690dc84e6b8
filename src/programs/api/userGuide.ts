import { getISODay } from 'date-fns/getISODay';
import { HTTP_STATUS_CODE_BAD_REQUEST, HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { GuideText } from '@/constants/texts';
import { dayText, toDate } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ApiFailure, ApiResponse } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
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
import { isFetchingUserGuide, userGuideLoaded } from '../state/userGuide';
import { forgetPlannerWeeks } from '../state/weeklyPlanner';
import type { Guide, UserGuide, UserGuideRequest } from '../types';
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
    if (email && userGuide) reportTrainerOnce(email, userGuide.guide.trainer);
    refreshWeek(dispatch);
    return userGuide;
  });

/** A program without its record is worth nothing: no screen could show it. */
const readUserGuide = (response: ApiResponse<UserGuide | null> | null) =>
  response?.data?.guide ? response.data : undefined;

/** An empty answer says so too, but not the page of a server in trouble. */
const hasNoProgram = (error: ApiFailure | null, response: ApiResponse | null) =>
  (response?.data === null && !response.headers['content-type']?.startsWith('text/')) ||
  ((error?.status === HTTP_STATUS_CODE_NOT_FOUND ||
    error?.status === HTTP_STATUS_CODE_BAD_REQUEST) &&
    (error.data as { detail?: string } | null)?.detail === 'User has no guide.');

/** Sets the member's program in the place of the former one. Fails when the request does. */
export const setUserGuide =
  (wish: UserGuideRequest) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const [error, response] = await api.fetch<UserGuide | null>(USER_GUIDE, {
      method: 'post',
      payload: wish,
    });
    const userGuide = readUserGuide(response);
    if (!userGuide) {
      Analytics.trackError('SET_USER_GUIDE_FAILURE', error);
      throw error ?? new ApiError();
    }

    const former = getState().userGuide.userGuide?.guide;
    changes += 1;
    dispatch(forgetPlannerWeeks());
    dispatch(storeUserGuide(userGuide));
    // Her planner's weeks begin on the program's first weekday.
    const week_start_day = getISODay(toDate(wish.start_date));
    dispatch(updateUserProfile({ week_start_day })).catch(() => {});
    refreshWeek(dispatch);
    tellOutside(() => {
      setGuideAttributeForBraze(userGuide);
      messagingService.logCustomEvent(analyticsEvent.NEW_GUIDE_SELECTED, {
        'New Guide Name': userGuide.guide.name,
        'Old Guide Name': former?.name ?? 'None',
      });
    });
    return response;
  };

/** Sets the member's program, and tells the outside services of a trainer who is new to her. Fails when the request does. */
export const startGuide =
  ({ trainer }: Guide, wish: UserGuideRequest) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const former = getState().userGuide.userGuide?.guide.trainer;
    await dispatch(setUserGuide(wish));
    if (trainer.id !== former?.id) tellOutside(() => setUserTrainerOnBrazeAndMixpanel(trainer));
  };

/** Puts the weeks of the program's next phase into her planner. Fails when the request does. */
export const refreshUserGuide = () => async (dispatch: AppDispatch) => {
  const [error, response] = await api.fetch<UserGuide | null>(`${USER_GUIDE}refresh-guide/`, {
    method: 'post',
  });
  const userGuide = readUserGuide(response);
  if (!userGuide) throw error ?? new ApiError();
  changes += 1;
  alert('', GuideText.WEEKS_ADDED);
  dispatch(storeUserGuide(userGuide));
  refreshWeek(dispatch);
};

/** Moves a missed workout of her program to today, and all that follow it as far. */
export const shiftUserGuideForward = (userWorkoutId: number) => () =>
  api.fetch(`${USER_GUIDE}reset-workouts-to-date/`, {
    method: 'post',
    payload: { reset_to_date: dayText(Date.now()), starting_user_workout: userWorkoutId },
  });

/** Stores her program, and lets the outside services know. */
export const storeUserGuide = (userGuide: UserGuide | null) => (dispatch: AppDispatch) => {
  dispatch(userGuideLoaded(userGuide));
  if (!userGuide) return;
  tellOutside(() => {
    TrackingServices.Mparticle.setTrackingPropsForUserGuide(userGuide);
    const properties = {
      'Guide Name': userGuide.guide.name,
      'Guide Frequency': userGuide.workout_frequency,
      'Guide Difficulty': userGuide.difficulty,
    };
    Analytics.set(properties);
    Analytics.registerSuperProperties(properties);
  });
};

/** Her program is set by then: a report that fails is no refusal. */
function tellOutside(report: () => void) {
  try {
    report();
  } catch {
    // It concerns nobody here.
  }
}

const refreshWeek = (dispatch: AppDispatch) => {
  dispatch(getCurrentGuideWeek()).catch(() => {});
};
