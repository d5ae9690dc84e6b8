/*
 * Pins what counts as absent: a query keeps 0 and empty text, while the conditional parameters
 * drop every falsy value.
 */
import { getConditionalRequestParams, makeQueryParams } from './requestParams';

test('typed text stays within its parameter', () => {
  // Unencoded, the & would begin a second parameter.
  expect(makeQueryParams({ search: 'a&admin=1 b', page: 2 })).toBe(
    'search=a%26admin%3D1%20b&page=2',
  );
});

test('only absent values are left out of a query', () => {
  expect(makeQueryParams({ page: 0, search: '', tag: undefined, sort: null })).toBe(
    'page=0&search=',
  );
  expect(getConditionalRequestParams({ page: 0, search: 'x', tag: '' })).toEqual({ search: 'x' });
});
