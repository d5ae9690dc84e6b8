import { settings } from '@/constants/settings';
import { resolveAddress } from './resolveAddress';

// For requests that something else than the clients sends. It renews no token.

export const apiUrl = (path: string) => resolveAddress(settings.API_URL, path);

/** The header for a credential of `getLoginCredentials`. */
export const authHeaders = (credential: string | null) => ({
  headers: {
    Authorization: credential?.includes('Bearer')
      ? credential
      : `Token ${credential?.replace('Token ', '') ?? ''}`,
  },
});
