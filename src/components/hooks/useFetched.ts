import { useEffect, useEffectEvent, useState } from 'react';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiFailure } from '@/services/api/sendRequest';
import { useEachVisit } from './useEachVisit';

export type Plain = string | number | boolean | null | undefined;

/** As a call answers, or an action that may find its data in the store. */
export type Answer<Data> =
  | readonly [failure: ApiFailure, response: null]
  | readonly [failure: null, response: { data: Data }];

export type Fetched<Data> = {
  /** Missing until the first answer. A later failure leaves it. */
  data?: Data;
  failure?: ApiFailure;
  isLoading: boolean;
  reload: () => void;
};

/**
 * What a screen loads for itself: `useFetched(fetchEquipment, guide.id)`. It asks anew when a value changes, the
 * newest request wins, and nothing arrives after the screen has gone. What got no answer is asked for again when she
 * comes back to the screen, and when the connection returns.
 */
export function useFetched<Data, Values extends Plain[]>(
  fetchData: (...values: NoInfer<Values>) => Promise<Answer<Data>>,
  ...values: Values
): Fetched<Data> {
  const asked = JSON.stringify(values);
  const [round, setRound] = useState(0);
  const [answer, setAnswer] = useState<{
    asked: string;
    round: number;
    data?: Data;
    failure?: ApiFailure;
  }>();
  const send = useEffectEvent(() => fetchData(...values));

  useEffect(() => {
    let isNewest = true;
    const answers = send().catch((error) => {
      // An answer can lack what the call looks for in it.
      Analytics.trackError('ERROR_WHILE_LOADING', error);
      return [error as Error, null] as const;
    });
    answers.then(([failure, response]) => {
      if (!isNewest) return;
      setAnswer((held) => ({
        asked,
        round,
        data: response ? response.data : held?.asked === asked ? held.data : undefined,
        failure: failure ?? undefined,
      }));
    });
    return () => {
      isNewest = false;
    };
  }, [asked, round]);

  useEachVisit(() => {
    if (answer?.failure) setRound(round + 1);
  });

  const current = answer?.asked === asked ? answer : undefined;
  const isLoading = current?.round !== round;
  return {
    data: current?.data,
    failure: isLoading ? undefined : current?.failure,
    isLoading,
    reload: () => setRound(round + 1),
  };
}
