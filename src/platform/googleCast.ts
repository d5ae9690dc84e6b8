/** Plays a video on a Google Cast device. iPhones are built without it, and never get to what uses it. */
export { CastButton, CastContext, useRemoteMediaClient } from 'react-native-google-cast';
