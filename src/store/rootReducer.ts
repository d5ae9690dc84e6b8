import { combineReducers } from '@reduxjs/toolkit';
import { maintenanceModeReducer } from '@/onboarding/data/maintenanceMode';

export const rootReducer = combineReducers({
  maintenanceMode: maintenanceModeReducer,
});
