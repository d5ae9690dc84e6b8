import type { CompletedUserWorkout } from '../api/completeUserWorkout';
import type { SavedExercise } from '../api/weightTracker';

type Waiting<Answer> = Map<string | undefined, (answer?: Answer) => void>;

/** Who waits for the answer to a log or a completion, by its id. Any turn may send it, and then tells. */
export const awaited = {
  logs: new Map() as Waiting<SavedExercise>,
  completions: new Map() as Waiting<CompletedUserWorkout>,
};

/** The answer to what `work` sends, if another turn has not sent it already; undefined when there is none. */
export const answerTo = <Answer>(
  waiting: Waiting<Answer>,
  id: string | undefined,
  work: Promise<unknown>,
) =>
  new Promise<Answer | undefined>((resolve) => {
    waiting.set(id, resolve);
    work.then(() => resolve(undefined));
  });
