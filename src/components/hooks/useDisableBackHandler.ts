import { useHardwareBack } from './useHardwareBack';

/** Keeps the phone's back button from leaving the screen. */
export const useDisableBackHandler = () => useHardwareBack(() => {});
