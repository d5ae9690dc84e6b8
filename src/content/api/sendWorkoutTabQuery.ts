import { sendGraphql } from '@/services/api/sendGraphql';

/** Asks for a page of the workouts tab, or for one that opens from there. */
export const sendWorkoutTabQuery = <Pages>(
  operationName: string,
  document: string,
  variables: object | null = null,
) => sendGraphql<{ WorkoutsV2?: Partial<Pages> | null }>(operationName, document, variables);
