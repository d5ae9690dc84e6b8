import { act } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { HtmlFrame } from './HtmlFrame';

const { create } = require('react-test-renderer');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

jest.mock('react-native-webview', () => 'WebView');

test('nothing takes the place of the text, and a video in it loads where it is', () => {
  let frame = { root: { findByType: (_type: string) => ({ props: {} }) } };
  act(() => {
    frame = create(
      <HtmlFrame html="<p>Text</p>" onLoad={() => {}} onHeight={() => {}} onLink={() => {}} />,
    );
  });
  const { onShouldStartLoadWithRequest: ask } = frame.root.findByType('WebView')
    .props as WebViewProps;
  const loads = (url: string, isTopFrame?: boolean) =>
    ask?.({ url, isTopFrame } as Parameters<typeof ask>[0]);

  expect(loads('about:blank', true)).toBe(true);
  expect(loads('https://example.com/video', false)).toBe(true);
  expect(loads('https://example.com', true)).toBe(false);
  // Android leaves the frame out.
  expect(loads('https://example.com')).toBe(false);
});
