import { act } from 'react';
import { LivePage } from './LivePage';
import { openExternal } from './openExternal';

const { create } = require('react-test-renderer');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

jest.mock('react-native-webview', () => 'WebView');
jest.mock('./openExternal');
let mockWords = 0;
jest.mock('./crypto', () => ({ randomText: () => `word ${mockWords++}: ` }));

const onMessage = jest.fn();

function show() {
  let page = { root: { findByType: (_type: string) => ({ props: {} }) } };
  act(() => {
    page = create(<LivePage html="<p>Text</p>" onMessage={onMessage} />);
  });
  return page.root.findByType('WebView').props as {
    source: { html: string };
    injectedJavaScriptBeforeContentLoaded: string;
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

test('web pages open in it, and all else outside, but only when she presses it', () => {
  const view = show();
  const phone = { postMessage: (data: string) => view.onMessage({ nativeEvent: { data } }) };
  let click = (_event: object) => {};
  new Function(
    'ReactNativeWebView',
    'addEventListener',
    view.injectedJavaScriptBeforeContentLoaded,
  )(phone, (_name: string, listener: typeof click) => {
    click = listener;
  });
  const preventDefault = jest.fn();
  const press = (href: string, isTrusted: boolean) => {
    const link = { href, getAttribute: () => href };
    click({ isTrusted, preventDefault, target: { closest: () => link } });
  };

  const loads = (url: string) => view.onShouldStartLoadWithRequest({ url });
  expect(['about:blank', 'https://a.example', 'tel:1'].map(loads)).toEqual([true, true, false]);
  press('https://a.example', true);
  press('tel:1', false);
  expect(openExternal).not.toHaveBeenCalled();
  press('rivazuru://DeepLink/Planner', true);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['rivazuru://DeepLink/Planner']]);
  expect(preventDefault).toHaveBeenCalledTimes(1);
});
