import { DeviceHeight, isIos } from '@/constants/appConstants';
import { hasNotch } from '@/platform/notch';

/** The height of the player's exercise cards. */
export const cardHeight = () => DeviceHeight / 1.4 - (isIos && hasNotch ? 0 : 20);
