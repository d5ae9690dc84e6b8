/*
 * Checks that `checkUrl` raises a link to https only when the API uses it, and only at the start
 * of the link.
 */
import { settings } from '@/constants/settings';
import { checkUrl } from './addresses';

test.each([
  ['https://api.example', 'http://api.example/posts/?page=2', 'https://api.example/posts/?page=2'],
  [
    'http://localhost:4000/api',
    'http://localhost:4000/api/posts/',
    'http://localhost:4000/api/posts/',
  ],
  ['https://api.example', 'https://api.example/?next=http:', 'https://api.example/?next=http:'],
  ['https://api.example', null, null],
])('with the API at %s, %s leads to %s', (api, link, followed) => {
  // `checkUrl` reads the setting at each call, so replacing it for each row is enough.
  jest.replaceProperty(settings, 'API_URL', api);
  expect(checkUrl(link)).toBe(followed);
});
