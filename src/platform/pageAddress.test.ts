import { pageAddress } from './WebFrameProps';

test.each([
  ['https://example.com/form', 'https://example.com/form'],
  ['javascript:alert(1)', 'about:blank'],
  ['file:///etc/hosts', 'about:blank'],
  [undefined, 'about:blank'],
])('%s loads %s', (url, loaded) => {
  expect(pageAddress(url)).toBe(loaded);
});
