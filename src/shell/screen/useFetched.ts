import { useEffect, useEffectEvent, useState } from 'react';
import type { ApiFailure, ApiResult } from '@/services/api/sendRequest';

type Plain = string | number | boolean | null | undefined;

export type Fetched<Data> = {
  /** Missing until the first answer. A later failure leaves it. */
  data?: Data;
  failure?: ApiFailure;
  isLoading: boolean;
  reload: () => void;
};

/**
 * What a screen loads for itself: `useFetched(fetchMeal, mealId)`. It asks anew when a value changes, the
 * newest request wins, and nothing arrives after the screen has gone.
 */
export function useFetched<Data, Values extends Plain[]>(
  fetchData: (...values: Values) => Promise<ApiResult<Data>>,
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
    send().then(([failure, response]) => {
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

  const current = answer?.asked === asked ? answer : undefined;
  const isLoading = current?.round !== round;
  return {
    data: current?.data,
    failure: isLoading ? undefined : current?.failure,
    isLoading,
    reload: () => setRound(round + 1),
  };
}
