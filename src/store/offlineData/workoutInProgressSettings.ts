import { createReducer } from '@reduxjs/toolkit';
import { TOGGLE_WORKOUT_IN_PROGRESS_SETTING } from '../actionTypes';

/** What the member has switched off in the workout player. */
export type WorkoutInProgressSettings = {
  disableUpNext: boolean;
  /** The trainer's voice. */
  disableAudio: boolean;
  disableSFX: boolean;
  disableRestTimer: boolean;
};

export const toggleSetting = (setting: keyof WorkoutInProgressSettings) =>
  ({ type: TOGGLE_WORKOUT_IN_PROGRESS_SETTING, setting }) as const;

const initialState: WorkoutInProgressSettings = {
  disableUpNext: false,
  disableAudio: false,
  disableSFX: false,
  disableRestTimer: false,
};

export const workoutInProgressSettingsReducer = createReducer(initialState, (builder) => {
  builder.addCase(
    TOGGLE_WORKOUT_IN_PROGRESS_SETTING,
    (settings, { setting }: ReturnType<typeof toggleSetting>) => {
      settings[setting] = !settings[setting];
    },
  );
});
