import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { searchExercises } from '../api/searchExercises';
import { useExerciseSearch } from './useExerciseSearch';

jest.mock('../api/searchExercises');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

const answers: Record<string, (names: string[] | null) => Promise<void>> = {};
jest.mocked(searchExercises).mockImplementation(
  (text) =>
    new Promise((resolve) => {
      answers[text] = (names) => {
        const results = names?.map((name, id) => ({ id, name }));
        const result = results ? [null, { data: { results } }] : [new Error('Not connected'), null];
        return act(async () => resolve(result as never));
      };
    }),
);

let search = {} as ReturnType<typeof useExerciseSearch>;
function Search() {
  const state = useExerciseSearch(7, 500);
  useEffect(() => {
    search = state;
  });
  return null;
}
const type = (text: string) => act(async () => search.setText(text));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const names = () => search.found.map(({ name }) => name);

test('a pause in typing sends one search, and only the newest has an answer', async () => {
  await act(async () => createRoot(document.createElement('div')).render(<Search />));
  for (const text of ['s', 'sq', 'squ']) {
    await type(text);
    await wait(100);
  }
  await wait(400);
  expect(jest.mocked(searchExercises).mock.calls).toEqual([['squ', 7]]);

  await type('lunge');
  await wait(500);
  await answers.lunge?.(['Lunge']);
  await answers.squ?.(['Squat']);
  expect([names(), search.isSearching]).toEqual([['Lunge'], false]);

  await type('press');
  await wait(500);
  expect([names(), search.isSearching]).toEqual([['Lunge'], true]);
  await answers.press?.(null);
  expect([names(), search.isSearching, search.hasFailed]).toEqual([['Lunge'], false, true]);
});
