import { WebPage } from './WebPage';
import { WebPage as PageInBrowser } from './WebPage.web';

jest.mock('react-native-webview', () => 'WebView');

test.each([
  ['https://example.com/form', 'https://example.com/form'],
  ['javascript:alert(1)', 'about:blank'],
  ['file:///etc/hosts', 'about:blank'],
  [undefined, 'about:blank'],
])('%s loads %s', (url, loaded) => {
  expect(WebPage({ url }).props.source).toEqual({ uri: loaded });
  expect(PageInBrowser({ url }).props.src).toBe(loaded);
});
