import type { ApiFailure } from '@/services/api/ApiClient';

/** The server has understood and said no. After any other failure it may have done what it was asked. */
export const isRefusal = (error: ApiFailure | null) =>
  error?.status !== undefined && error.status >= 400 && error.status < 500;
