import type { ValueOf } from '../valueOf';

export const SETTINGS_DOCUMENT_TYPE = {
  Settings: 'mobileappsettings',
  MaintenanceInformation: 'settings-maintenance-info',
} as const;
export type SETTINGS_DOCUMENT_TYPE = ValueOf<typeof SETTINGS_DOCUMENT_TYPE>;
