import { createReducer } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { dayText, startAndEndOfWeek, toDate } from '@/helpers/dates';
import {
  DELETE_WEEKLY_PLANNER_WORKOUT,
  FORGET_WEEKLY_PLANNER,
  HIDE_GUIDE_WORKOUT,
  IS_LOADING_WEEKLY_PLANNER,
  LOGOUT_IN_PROGRESS,
  RECOVER_GUIDE_WORKOUT,
  SET_CLOSE_ENOUGH_TO_TRASH,
  SET_DID_TRASH,
  SET_TRASH_MODE,
  SET_UNLOCKED_CHALLENGE_WEEK,
  STORE_WEEKLY_PLANNER,
  UPDATE_WEEKLY_PLANNER_WORKOUT,
} from '@/store/actionTypes';
import { orderPlannerWorkoutsCompletedFirst } from '@/workout/rules/planner';
import type { UserWorkout } from '@/workout/types';

/** The member's planner, week by week. All days are texts as 2025-03-01. */
export type WeeklyPlanner = {
  /** By `weekIndex`. */
  weeks: Record<string, UserWorkout[]>;
  weekDates: Record<string, { startDate: string; endDate: string }>;
  /** A workout is being dragged, and the trash shows. */
  trashMode: boolean;
  closeEnoughToTrash: boolean;
  didTrash: boolean;
  /** The name of the part of her competition that is open. */
  unlockedChallengeWeek?: string;
  workoutsForToday: UserWorkout[] | null;
  isLoading: boolean;
  /** The key of the week whose load has just failed. */
  failedWeek: string | null;
  /** The key of the week that holds today. */
  currentWeek: string | null;
};

/** An entry, and the week in which it is planned. */
export type PlannerEntry = { id: number; weekStartDate: string; weekEndDate: string };

const PUT_BACK_WEEKLY_PLANNER_WORKOUT = 'PUT_BACK_WEEKLY_PLANNER_WORKOUT';

/** `failedWeek` is the key of a week that could not be loaded. */
export const setLoadingWeeklyPlanner = (isLoading: boolean, failedWeek: string | null = null) =>
  ({ type: IS_LOADING_WEEKLY_PLANNER, payload: isLoading, failedWeek }) as const;
/** `currentWeek` tells that the week holds today. */
export const storeWeeklyPlanner = (
  startDate: string,
  endDate: string,
  payload: UserWorkout[],
  currentWeek: boolean,
) =>
  ({
    type: STORE_WEEKLY_PLANNER,
    data: { startDate, endDate, payload, currentWeek },
    at: Date.now(),
  }) as const;
/** Leaves the planner empty. `reloadPlanner` also loads the week on her screen again. */
export const forgetPlannerWeeks = () => ({ type: FORGET_WEEKLY_PLANNER }) as const;
/** Moves an entry within its week. `order` is its new place in the day. */
export const updateWeeklyPlannerWorkout = (data: PlannerEntry & { date: string; order: number }) =>
  ({ type: UPDATE_WEEKLY_PLANNER_WORKOUT, data, at: Date.now() }) as const;
export const deleteUserWorkoutLocal = (data: PlannerEntry) =>
  ({ type: DELETE_WEEKLY_PLANNER_WORKOUT, data, at: Date.now() }) as const;
/** For a deletion that the server has not taken. */
export const putBackUserWorkout = (data: PlannerEntry & { userWorkout: UserWorkout }) =>
  ({ type: PUT_BACK_WEEKLY_PLANNER_WORKOUT, data, at: Date.now() }) as const;
export const guideWorkoutHidden = (entry: PlannerEntry & { isCompetitionChallenge?: boolean }) =>
  ({ type: HIDE_GUIDE_WORKOUT, payload: entry, at: Date.now() }) as const;
/** Takes the entry as it is now, and the day on which it was hidden. */
export const guideWorkoutRecovered = (
  userWorkout: UserWorkout & { date: string },
  originalDate: string,
) =>
  ({
    type: RECOVER_GUIDE_WORKOUT,
    payload: { userWorkout, originalDate },
    at: Date.now(),
  }) as const;
/** Takes a planned workout of a competition that has begun. */
export const setUnlockedChallengeWeek = (userWorkout: UserWorkout) =>
  ({ type: SET_UNLOCKED_CHALLENGE_WEEK, payload: userWorkout }) as const;

export const setTrashMode = (value: boolean) => ({ type: SET_TRASH_MODE, value }) as const;
export const setCloseEnoughToTrash = (value: boolean) =>
  ({ type: SET_CLOSE_ENOUGH_TO_TRASH, value }) as const;
export const setDidTrash = (value: boolean) => ({ type: SET_DID_TRASH, value }) as const;

export const weekIndex = (startDate: string, endDate: string) => `${startDate}#${endDate}`;

/** Whether a week begins more than five weeks before or after another. */
export const isWeekTooFarAway = (referenceStart: string, otherStart: string) =>
  Math.abs(differenceInCalendarDays(toDate(otherStart), toDate(referenceStart))) > 5 * 7;

const initialState: WeeklyPlanner = {
  weeks: {},
  weekDates: {},
  trashMode: false,
  closeEnoughToTrash: false,
  didTrash: false,
  workoutsForToday: null,
  isLoading: false,
  failedWeek: null,
  currentWeek: null,
};

const indexOf = ({ weekStartDate, weekEndDate }: PlannerEntry) =>
  weekIndex(weekStartDate, weekEndDate);

const mondayWeekOf = (date: string) => {
  const { weekStart, weekEnd } = startAndEndOfWeek(date);
  return weekIndex(weekStart, weekEnd);
};

/** Replaces what is known of a week, and today's workouts with it. Other weeks stay unknown. */
function changeWeek(
  planner: WeeklyPlanner,
  index: string,
  at: number,
  change: (entries: UserWorkout[]) => UserWorkout[],
) {
  const entries = planner.weeks[index];
  if (!entries) return;
  const changed = change(entries);
  planner.weeks[index] = changed;
  if (index !== planner.currentWeek) return;
  const today = dayText(at);
  planner.workoutsForToday = orderPlannerWorkoutsCompletedFirst(
    changed.filter(({ date }) => date === today),
  );
}

/** Puts an entry before the one in its new place; the days that it leaves and finds keep their order. */
function move(entries: UserWorkout[], wanted: number, date: string, order: number) {
  const moved = entries.find(({ id }) => id === wanted);
  if (!moved) return entries;
  const others = entries.filter((entry) => entry !== moved);
  const day = others
    .filter((entry) => entry.date === date)
    .sort((one, other) => (one.order ?? 0) - (other.order ?? 0));
  const place = day.findIndex((entry) => (entry.order ?? 0) >= order);
  day.splice(place < 0 ? day.length : place, 0, { ...moved, date });
  return [
    ...others.filter((entry) => entry.date !== date),
    ...day.map((entry, index) => ({ ...entry, order: index })),
  ];
}

export const weeklyPlannerReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      IS_LOADING_WEEKLY_PLANNER,
      (planner, { payload, failedWeek }: ReturnType<typeof setLoadingWeeklyPlanner>) => {
        planner.isLoading = payload;
        planner.failedWeek = failedWeek;
      },
    )
    // The end of a load that runs now would not reach her next session.
    .addCase(LOGOUT_IN_PROGRESS, (planner) => {
      planner.isLoading = false;
    })
    .addCase(
      STORE_WEEKLY_PLANNER,
      (planner, { data, at }: ReturnType<typeof storeWeeklyPlanner>) => {
        const { startDate, endDate, payload, currentWeek } = data;
        const index = weekIndex(startDate, endDate);
        if (currentWeek) planner.currentWeek = index;
        planner.weekDates[index] = { startDate, endDate };
        planner.weeks[index] = payload;
        changeWeek(planner, index, at, (entries) => entries);
        for (const [other, dates] of Object.entries(planner.weekDates)) {
          if (!isWeekTooFarAway(startDate, dates.startDate)) continue;
          delete planner.weeks[other];
          delete planner.weekDates[other];
        }
        planner.isLoading = false;
      },
    )
    .addCase(FORGET_WEEKLY_PLANNER, (planner) => {
      planner.weeks = {};
      planner.weekDates = {};
      planner.workoutsForToday = null;
    })
    .addCase(
      UPDATE_WEEKLY_PLANNER_WORKOUT,
      (planner, { data, at }: ReturnType<typeof updateWeeklyPlannerWorkout>) =>
        changeWeek(planner, indexOf(data), at, (entries) =>
          move(entries, data.id, data.date, data.order),
        ),
    )
    .addCase(
      DELETE_WEEKLY_PLANNER_WORKOUT,
      (planner, { data, at }: ReturnType<typeof deleteUserWorkoutLocal>) =>
        changeWeek(planner, indexOf(data), at, (entries) =>
          entries.filter(({ id }) => id !== data.id),
        ),
    )
    .addCase(
      PUT_BACK_WEEKLY_PLANNER_WORKOUT,
      (planner, { data, at }: ReturnType<typeof putBackUserWorkout>) =>
        changeWeek(planner, indexOf(data), at, (entries) => [
          ...entries.filter(({ id }) => id !== data.id),
          data.userWorkout,
        ]),
    )
    .addCase(
      HIDE_GUIDE_WORKOUT,
      (planner, { payload, at }: ReturnType<typeof guideWorkoutHidden>) =>
        changeWeek(planner, indexOf(payload), at, (entries) =>
          entries.map((entry) =>
            entry.id === payload.id ? { ...entry, hide_workout: true } : entry,
          ),
        ),
    )
    // Where her weeks begin on another day, the next load brings them up to date.
    .addCase(
      RECOVER_GUIDE_WORKOUT,
      (planner, { payload, at }: ReturnType<typeof guideWorkoutRecovered>) => {
        const { userWorkout, originalDate } = payload;
        changeWeek(planner, mondayWeekOf(originalDate), at, (entries) =>
          entries.filter(({ id }) => id !== userWorkout.id),
        );
        changeWeek(planner, mondayWeekOf(userWorkout.date), at, (entries) => [
          ...entries,
          userWorkout,
        ]);
      },
    )
    .addCase(
      SET_UNLOCKED_CHALLENGE_WEEK,
      (planner, { payload }: ReturnType<typeof setUnlockedChallengeWeek>) => {
        planner.unlockedChallengeWeek =
          payload.workout.competition_challenge_workout_group?.name ?? undefined;
      },
    )
    .addCase(SET_TRASH_MODE, (planner, { value }: ReturnType<typeof setTrashMode>) => {
      planner.trashMode = value;
    })
    .addCase(
      SET_CLOSE_ENOUGH_TO_TRASH,
      (planner, { value }: ReturnType<typeof setCloseEnoughToTrash>) => {
        planner.closeEnoughToTrash = value;
      },
    )
    .addCase(SET_DID_TRASH, (planner, { value }: ReturnType<typeof setDidTrash>) => {
      planner.didTrash = value;
    });
});
