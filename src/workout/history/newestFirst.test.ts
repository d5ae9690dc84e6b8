import { newestFirst } from './newestFirst';

test('the newest session comes first, and a session keeps its own order', () => {
  const [june, july] = ['2026-06-30T08:00:00Z', '2026-07-01T08:00:00Z'];
  const history = [
    { id: 1, sessionId: june },
    { id: 2, sessionId: july },
    { id: 3, sessionId: june },
    { id: 4, sessionId: july },
  ];
  expect(newestFirst(history).map(({ id }) => id)).toEqual([2, 4, 1, 3]);
});
