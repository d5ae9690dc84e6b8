import { addEventListener, configure } from '@react-native-community/netinfo';

// Only the device's own report counts; an iPhone would also call an outside server every minute.
configure({ reachabilityShouldRun: () => false });

/**
 * Reports whether the device is connected, at once and on every change; null while it is not known.
 * Returns the function that ends the reports.
 */
export const watchConnection = (onReport: (isConnected: boolean | null) => void) =>
  addEventListener(({ isConnected }) => onReport(isConnected));

/** Whether the device is connected, if it can say so without being waited for. A phone cannot. */
export const knownConnection = (): boolean | undefined => undefined;
