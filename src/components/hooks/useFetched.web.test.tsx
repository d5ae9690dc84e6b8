/*
 * Runs `useFetched` in a real React root with the real store, while the tests settle its requests
 * by hand. `fetchMeal` leaves each request open in a queue for its id, `answer` settles the oldest
 * one, and `Meal` copies what the hook returns into `meal`, which the expectations read. The
 * queues outlive a test, so each test keeps to ids of its own.
 */
import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiResult } from '@/services/api/sendRequest';
import { onAppConnectivityChange } from '@/store/general';
import { store } from '@/store/store';
import { type Fetched, useFetched } from './useFetched';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

type Answer = (result: ApiResult<string> | Promise<never>) => void;
const answers: Record<number, Answer[]> = {};
const fetchMeal = (id: number) =>
  new Promise<ApiResult<string>>((resolve) => {
    answers[id] = [...(answers[id] ?? []), resolve];
  });
const answer = (id: number, data: string | null) => {
  // Without data the request still resolves, with the failure in first place, as a call answers.
  const result = data ? [null, { data }] : [new Error('Not connected'), null];
  return act(async () => answers[id]?.shift()?.(result as ApiResult<string>));
};

let meal = {} as Fetched<string>;
function Meal({ id }: { id: number }) {
  const fetched = useFetched(fetchMeal, id);
  // No dependencies, so `meal` follows each render.
  useEffect(() => {
    meal = fetched;
  });
  return null;
}

function show() {
  const root = createRoot(document.createElement('div'));
  return (id: number) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <Meal id={id} />
        </Provider>,
      ),
    );
}

test('the newest request counts, a failure leaves what is there, and reload asks again', async () => {
  const showMeal = show();
  await showMeal(1);
  await showMeal(2);
  await answer(2, 'Soup');
  // The change from 1 to 2 has already marked the first request as outdated, so "Salad" is
  // dropped.
  await answer(1, 'Salad');
  expect(meal).toMatchObject({ data: 'Soup', isLoading: false });

  await act(async () => meal.reload());
  // `reload` raises the round to 1 while the held answer is of round 0: it counts as loading, with
  // its data kept.
  expect(meal).toMatchObject({ data: 'Soup', isLoading: true });
  await answer(2, null);
  expect(meal).toMatchObject({ data: 'Soup', failure: new Error('Not connected') });

  await showMeal(3);
  expect(meal.data).toBeUndefined();
  expect(meal.failure).toBeUndefined();
});

test('what got no answer is asked for again when the connection returns', async () => {
  const connect = (isConnected: boolean) =>
    act(async () => void store.dispatch(onAppConnectivityChange(isConnected)));
  await show()(5);
  await answer(5, null);
  // The device counts as connected at first, so it has to go offline before a return can be
  // noticed.
  await connect(false);
  await connect(true);
  expect(meal).toMatchObject({ failure: undefined, isLoading: true });
  await answer(5, 'Stew');
  expect(meal.data).toBe('Stew');

  await connect(false);
  await connect(true);
  // The last answer was no failure, so this return sent no request.
  expect(answers[5]).toEqual([]);
});

test('an answer in which the call does not find its way is a failure, and reported', async () => {
  const report = jest.spyOn(Analytics, 'trackError').mockReturnValue();
  await show()(4);
  const error = new TypeError('Cannot read properties of null');
  await act(async () => answers[4]?.shift()?.(Promise.reject(error)));
  expect(meal).toMatchObject({ failure: error, isLoading: false });
  expect(report).toHaveBeenCalledWith('ERROR_WHILE_LOADING', error);
});
