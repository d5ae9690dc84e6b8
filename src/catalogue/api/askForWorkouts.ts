import { sendGraphql } from '@/services/api/sendGraphql';
import { isSuccess } from '@/services/api/sendRequest';

/** A field of the root `Workouts`: `none` when the answer lacks it, null when the call fails. */
export async function askForWorkouts<Found>(
  field: string,
  none: Found,
  operationName: string,
  document: string,
  variables: object | null = null,
): Promise<Found | null> {
  const [failure, response] = await sendGraphql<{ Workouts?: Record<string, Found | null> | null }>(
    operationName,
    document,
    variables,
  );
  if (response) return response.data.Workouts?.[field] ?? none;
  // An answer of errors alone lacks every field.
  return failure.status && isSuccess(failure) ? none : null;
}
