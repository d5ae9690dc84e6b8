import { setLinkRules } from '@/shell/links/linkTarget';
import { pageMessage } from './pageMessage';

beforeAll(() => setLinkRules((route) => (route === 'Meal' ? { meal: { id: 'curry' } } : null)));

const asks = (message: unknown) => pageMessage(JSON.stringify(message));

test('a page leads only where links may lead', () => {
  expect(asks({ type: 'navigation', screen: 'Meal', params: { meal: 1, isAdmin: true } })).toEqual({
    target: { route: 'Meal', params: { meal: { id: 'curry' } } },
  });
  expect(asks({ type: 'navigation', screen: 'Meal', url: 'https://a.example' })).toEqual({
    address: 'https://a.example',
  });
});

test.each([
  [{ type: 'navigation', screen: 'WorkoutComplete' }],
  [{ type: 'navigation' }],
  [{ type: 'navigation', url: { toString: 'x' } }],
  [{ type: 'resize', screen: 'Meal' }],
  [null],
  ['Meal'],
])('%j means nothing', (message) => {
  expect(asks(message)).toBeNull();
});

test('a text that is no JSON is a fault of the page', () => {
  expect(() => pageMessage('Meal')).toThrow();
});
