import { APP_TITLE } from '@/constants/appTitle';
import { isIos } from '@/platform/os';

/** Where the member lets the app use her camera and her pictures. */
export const PERMISSIONS_SETTINGS_PATH = `Settings > ${isIos ? 'Privacy' : `Apps > ${APP_TITLE} > Permissions`}`;
