import { createContext, use } from 'react';

export type NetworkConnectivityState = {
  isConnected: boolean;
  /** What the device first reported in this run of the app; missing until then. */
  deviceHasConnection?: boolean;
  /** Opens the saved workouts, which need no connection. */
  onNavigateToOffline: () => void;
  /** Runs the start-up again, which leads out of the saved workouts. */
  checkAppNetworkState: () => void;
  /** From now on a lost connection is news again. */
  onOnlineSessionStarted: () => void;
  /** Tells the member that what she pressed needs a connection. */
  onUsingDisabledFeatureOffline: () => void;
  /** Closes the sheet that says so. */
  hideNetworkConnectivityModal: () => void;
};

const nothing = () => {};

export const NetworkConnectivityContext = createContext<NetworkConnectivityState>({
  isConnected: false,
  onNavigateToOffline: nothing,
  checkAppNetworkState: nothing,
  onOnlineSessionStarted: nothing,
  onUsingDisabledFeatureOffline: nothing,
  hideNetworkConnectivityModal: nothing,
});

export const useNetworkConnectivity = () => use(NetworkConnectivityContext);
