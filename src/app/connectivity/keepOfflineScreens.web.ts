import { offlineRoutes } from '../navigation/routes/offlineRoutes';
import { loadScreenAhead } from '../navigation/routes/registry';

// Safari has none.
const whenIdle = globalThis.requestIdleCallback ?? setTimeout;

/** Fetches the screens that need no connection, as long as there is one. */
export const keepOfflineScreens = () =>
  whenIdle(() => {
    for (const screen of Object.values(offlineRoutes)) loadScreenAhead(screen);
  });
