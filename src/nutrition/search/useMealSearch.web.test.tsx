import { act } from 'react';
import { sendGraphql } from '@/services/api/sendGraphql';
import { showScreen } from '@/testing/showScreen';
import { useMealSearch } from './useMealSearch';

const mockMeals = Array.from({ length: 10 }, (_, id) => ({ id: String(id), name: 'Soup' }));
jest.mock('@/services/api/sendGraphql', () => ({
  sendGraphql: jest.fn(async () => [
    null,
    { data: { Nutrition: { searchMeals: { meals: mockMeals } } } },
  ]),
}));

let search: ReturnType<typeof useMealSearch>;
function Search() {
  search = useMealSearch(undefined);
  return null;
}

test('what she types is searched for, also when she reaches the end of the list meanwhile', async () => {
  const { leave } = await showScreen(Search, undefined);
  await act(async () => {
    search.onSearchTextChange('paella');
    search.loadMore();
  });
  await act(async () => search.searchTyped());
  const asked = jest.mocked(sendGraphql).mock.calls.map(([, , variables]) => variables);
  expect(asked).toMatchObject([
    { searchQuery: '', pageNumber: 1 },
    { searchQuery: '', pageNumber: 2 },
    { searchQuery: 'paella', pageNumber: 1 },
  ]);
  leave();
});
