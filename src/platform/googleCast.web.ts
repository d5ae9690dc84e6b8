import type * as GoogleCast from 'react-native-google-cast';

/** A page knows of no device that it could cast to. */
export const CastContext: typeof GoogleCast.CastContext | null = null;
export const CastButton: typeof GoogleCast.CastButton | null = null;
export const useRemoteMediaClient = (_options: object): GoogleCast.RemoteMediaClient | null => null;
