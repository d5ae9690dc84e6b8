import type { ApiFailure } from './ApiClient';

/** The server has understood and said no. After any other failure it may have done what it was asked. */
export const isRefusal = (error: ApiFailure | null) =>
  error?.status !== undefined && error.status >= 400 && error.status < 500;

/** Unauthorised, forbidden, too late, too many: after these the same request can be taken another time. */
const FOR_NOW: (number | undefined)[] = [401, 403, 408, 429];

/** The server will never do what it was asked. */
export const isFinalRefusal = (error: ApiFailure | null) =>
  isRefusal(error) && !FOR_NOW.includes(error?.status);
