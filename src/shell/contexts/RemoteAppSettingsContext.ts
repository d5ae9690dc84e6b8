import { createContext, use } from 'react';

/** What can be changed without a new version of the app. Where something is missing, a default of the app counts. */
export type RemoteAppSettings = {
  privacyUrl?: string;
  termsUrl?: string;
  supportUrl?: string;
  contactFormUrl?: string;
  /** The look of the rewards. */
  rewards?: {
    modalTopColor?: string;
    modalBottomColor?: string;
    screenBgColorCode?: string;
    multipleBadgeModalText?: string;
    multipleBadgeModalAnimationUrl?: string;
  };
};

export const RemoteAppSettingsContext = createContext<{
  remoteAppSettings: RemoteAppSettings | null;
}>({ remoteAppSettings: null });

/** Null until they have arrived, and when they could not be had. */
export const useRemoteAppSettings = () => use(RemoteAppSettingsContext).remoteAppSettings;
