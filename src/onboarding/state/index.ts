import { maintenanceModeReducer } from './maintenanceMode';

export const onboardingSlices = {
  maintenanceMode: maintenanceModeReducer,
};
