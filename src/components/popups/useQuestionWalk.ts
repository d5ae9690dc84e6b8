import { useState } from 'react';

/** Its answer is kept under `key`, or else under the id. */
type Question = { id: number; key?: string | null };

/**
 * Leads through questions, one at a time, and hands over all answers after the last one. The last question then stays:
 * what shows them calls `restart` once it has closed, also when she has given up.
 */
export function useQuestionWalk<Asked extends Question, Answer>(
  questions: readonly Asked[],
  onAllActionsCompleted: (answers: Record<string, Answer>) => void,
) {
  const [place, setPlace] = useState(0);
  const [answers, setAnswers] = useState<Record<string, Answer>>({});
  const question = questions[place];
  const key = String(question?.key ?? question?.id);
  const answer: Answer | undefined = answers[key];

  return {
    question,
    answer,
    /** Marks an answer, which she may still change. */
    choose: (chosen: Answer) => setAnswers({ ...answers, [key]: chosen }),
    /** Goes on with an answer, or with the one that is marked. */
    goOn: (given = answer) => {
      if (!question || given === undefined) return;
      const all = { ...answers, [key]: given };
      setAnswers(all);
      if (place < questions.length - 1) setPlace(place + 1);
      else onAllActionsCompleted(all);
    },
    restart: () => {
      setPlace(0);
      setAnswers({});
    },
  };
}
