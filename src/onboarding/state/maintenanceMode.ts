import { createReducer } from '@reduxjs/toolkit';

const SET_MAINTENANCE_MODE = 'SET_MAINTENANCE_MODE';

export type MaintenanceMode = {
  isEnabled: boolean;
  /** May hold the placeholders [firstName], [lastName] and [userName]. */
  message: string | null;
  showOfflineWorkoutsBtn: boolean;
  isAppleSsoEnabled: boolean;
  isGoogleSsoEnabled: boolean;
};

export const setMaintenanceMode = (payload: Partial<MaintenanceMode> = {}) =>
  ({ type: SET_MAINTENANCE_MODE, payload }) as const;

const initialState: MaintenanceMode = {
  isEnabled: false,
  message: null,
  showOfflineWorkoutsBtn: true,
  isAppleSsoEnabled: false,
  isGoogleSsoEnabled: false,
};

// Once the server has answered, a sign-in road is open unless it is plainly closed.
const unlessClosed = (isEnabled: unknown) => (typeof isEnabled === 'boolean' ? isEnabled : true);

export const maintenanceModeReducer = createReducer(initialState, (builder) => {
  builder.addCase(
    SET_MAINTENANCE_MODE,
    (state, { payload }: ReturnType<typeof setMaintenanceMode>) => ({
      ...state,
      ...payload,
      isAppleSsoEnabled: unlessClosed(payload.isAppleSsoEnabled),
      isGoogleSsoEnabled: unlessClosed(payload.isGoogleSsoEnabled),
    }),
  );
});
