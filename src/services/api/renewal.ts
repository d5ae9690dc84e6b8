import type { ApiFailure } from './sendRequest';

/** The new value of "Authorization". Without an answer there may be one later; a refusal ends the session. */
export type Renewal = { authorization: string } | 'unanswered' | 'refused';

const REFUSALS: (number | undefined)[] = [400, 401, 403];

/** A server in trouble, or a page that answers in its place, says nothing about the session. */
export const failedRenewal = (error: ApiFailure | null): Renewal =>
  REFUSALS.includes(error?.status) ? 'refused' : 'unanswered';
