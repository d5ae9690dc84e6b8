import { act } from 'react';
import { LivePage } from './LivePage';
import { openExternal } from './openExternal';

const { create } = require('react-test-renderer');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

jest.mock('react-native-webview', () => 'WebView');
jest.mock('./openExternal');

const onMessage = jest.fn();

function show() {
  let page = { root: { findByType: (_type: string) => ({ props: {} }) } };
  act(() => {
    page = create(<LivePage html="<p>Text</p>" onMessage={onMessage} />);
  });
  return page.root.findByType('WebView').props as {
    source: { html: string };
    onMessage: (event: object) => void;
    onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  };
}

test('the page is heard, whatever else comes into its view is not', () => {
  const view = show();
  const phone = { postMessage: (data: string) => view.onMessage({ nativeEvent: { data } }) };
  const page = { ReactNativeWebView: phone };
  const [, script = ''] = /<script>(.*?)<\/script>/s.exec(view.source.html) ?? [];
  new Function('window', script)(page);

  page.ReactNativeWebView.postMessage('open a screen');
  phone.postMessage('open something else');
  expect(onMessage.mock.calls).toEqual([['open a screen']]);
});

test('web pages open in it, all else outside', () => {
  const follows = (url: string) => show().onShouldStartLoadWithRequest({ url });
  expect(['about:blank', 'https://a.example', 'mailto:a@b.example'].map(follows)).toEqual([
    true,
    true,
    false,
  ]);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['mailto:a@b.example']]);
});
