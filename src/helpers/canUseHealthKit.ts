import { deviceInfo } from '@/platform/deviceInfo';
import { isIos } from '@/platform/os';

/** An iPad keeps no health data. */
export const canUseHealthKit = async () => isIos && deviceInfo.kind !== 'Tablet';
