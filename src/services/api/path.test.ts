import { settings } from '@/constants/settings';
import { api } from './clients';
import { path } from './path';
import { resolveAddress } from './resolveAddress';

test.each([
  ['a number', path`/workouts/${12}/`, '/workouts/12/'],
  [
    'a value that would end the path',
    path`/users/devices/${'a/b?c#d'}/`,
    '/users/devices/a%2Fb%3Fc%23d/',
  ],
  ['the colon of a device token', path`/users/devices/${'a:b'}/`, '/users/devices/a:b/'],
  ['a search for dots', path`/meals/?q=${'..'}`, '/meals/?q=..'],
])('%s', (_what, address, expected) => {
  expect(address).toBe(expected);
});

test.each(['.', '..'])(
  'a call with the segment %s fails like any other, and asks nobody',
  async (id) => {
    globalThis.fetch = jest.fn();
    expect(await api.fetch(path`/workouts/${id}/`)).toEqual([expect.any(Error), null]);
    expect(fetch).not.toHaveBeenCalled();
  },
);

test('the next page of a list is asked for as safely as the first', () => {
  jest.replaceProperty(settings, 'API_URL', 'https://api.example');
  const next = 'http://api.example/forum/posts/?page=2';
  expect(resolveAddress(settings.API_URL, next)).toBe('https://api.example/forum/posts/?page=2');
});
