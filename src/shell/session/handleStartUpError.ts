import {
  HTTP_STATUS_CODE_BAD_REQUEST,
  HTTP_STATUS_CODE_UNAUTHORIZED,
} from '@/constants/contentModel';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { ApiError } from '@/services/profile/ApiError';

/** Tells the member that something failed at the start. Gives whether the start may go on: not when her session has ended. */
export function handleStartUpError(error: unknown): boolean {
  const status = error instanceof ApiError ? error.status : HTTP_STATUS_CODE_BAD_REQUEST;
  // She is being led out already, as at any other time.
  if (status === HTTP_STATUS_CODE_UNAUTHORIZED) return false;

  Analytics.trackError('LOGIN_BOOTSTRAP_ASYNC_FAILURE', { errorMessage: Errors.GENERIC, status });
  // One after the other: on Android a second alert would close the first.
  const tellMore = () => alert('Technical issue', 'Errors occured while initializing your app.');
  alert(Errors.ERROR, Errors.GENERIC, [{ text: 'OK', onPress: tellMore }]);
  return true;
}
