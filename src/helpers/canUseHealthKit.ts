import { deviceInfo } from '@/platform/deviceInfo';
import { isIos } from '@/platform/os';

/** An iPad keeps no health data. */
export const hasHealthKit = isIos && deviceInfo.kind !== 'Tablet';

export const canUseHealthKit = async () => hasHealthKit;
