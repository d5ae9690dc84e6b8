import type { WebViewProps } from 'react-native-webview';
import { HtmlFrame } from './HtmlFrame';

jest.mock('react-native-webview', () => 'WebView');

const onLink = jest.fn();
const frame = HtmlFrame({ html: '<p>Text</p>', onLoad() {}, onHeight() {}, onLink });
const { onShouldStartLoadWithRequest: ask } = frame.props as WebViewProps;
const request = (url: string, isTopFrame?: boolean) =>
  ask?.({ url, isTopFrame } as Parameters<typeof ask>[0]);

test.each([
  ['on an iPhone', true],
  // Android leaves the frame out.
  ['on Android', undefined],
])('a link in the text opens outside it %s', (_where, isTopFrame) => {
  expect(request('https://example.com/rules', isTopFrame)).toBe(false);
  expect(onLink).toHaveBeenLastCalledWith('https://example.com/rules');
});

test('a video in the text loads in its place', () => {
  onLink.mockClear();
  expect(request('https://example.com/video', false)).toBe(true);
  expect(request('about:blank', true)).toBe(true);
  expect(onLink).not.toHaveBeenCalled();
});
