import { addWorkoutSearchHistory } from '@/catalogue/state/searchHistory';
import { tokenStore } from '@/services/api/tokenStore';
import { type AppDispatch, store } from './store';

test('what a member has asked for changes nothing after she has left', async () => {
  let answer = () => {};
  const started = jest.fn();
  const search =
    (text: string) =>
    async (dispatch: AppDispatch): Promise<unknown> => {
      started(text);
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
      dispatch(addWorkoutSearchHistory(text));
      return dispatch(search('and on'));
    };
  const asked = store.dispatch(search('legs'));
  await tokenStore.endSession([]);
  answer();
  expect(await asked).toEqual([expect.any(Error), null]);
  expect(store.getState().offlineData.exploreSearchData).toEqual([]);
  expect(started.mock.calls).toEqual([['legs']]);

  store.dispatch(addWorkoutSearchHistory('arms'));
  expect(store.getState().offlineData.exploreSearchData).toEqual(['arms']);
});
