import type { WebViewProps } from 'react-native-webview';
import { LivePage } from './LivePage';
import { openExternal } from './openExternal';

jest.mock('react-native-webview', () => 'WebView');
jest.mock('./openExternal');

const onMessage = jest.fn();
const { props } = LivePage({ html: '<p>Text</p>', onMessage });
const view = props as Required<WebViewProps>;

test('the page is heard, whatever its links lead to is not', () => {
  const say = (url: string, data: string) =>
    view.onMessage({ nativeEvent: { url, data } } as Parameters<typeof view.onMessage>[0]);
  say('https://elsewhere.example/', 'open something');
  say('about:blank', 'from an iPhone');
  say('null', 'from Android');
  expect(onMessage.mock.calls).toEqual([['from an iPhone'], ['from Android']]);
});

test('web pages open in it, all else outside', () => {
  const follows = (url: string) =>
    view.onShouldStartLoadWithRequest({ url } as Parameters<
      typeof view.onShouldStartLoadWithRequest
    >[0]);
  expect(['about:blank', 'https://a.example', 'mailto:a@b.example'].map(follows)).toEqual([
    true,
    true,
    false,
  ]);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['mailto:a@b.example']]);
});
