import { PURGE_OFFLINE_DATA } from './actionTypes';

/** Sent when another member has signed in, before her profile is stored. */
export const purgeOfflineData = () => ({ type: PURGE_OFFLINE_DATA }) as const;
