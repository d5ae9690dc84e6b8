import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { openExternal } from '@/platform/openExternal';
import { GenericWebView } from './GenericWebView';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/openExternal');

const html = '<meta http-equiv="refresh" content="0; url=https://evil.example"><p>Text</p>';

test('only its own page is believed, and only as far as it goes', async () => {
  const setWebViewHeight = jest.fn();
  await act(async () =>
    createRoot(document.body).render(
      <GenericWebView html={html} setWebViewHeight={setWebViewHeight} />,
    ),
  );
  const frame = document.querySelector('iframe') as HTMLIFrameElement;
  expect(frame.srcdoc).not.toContain('evil');
  const own = frame.contentWindow as Window;
  const [, word] = /nonce="(.+?)"/.exec(frame.srcdoc) ?? [];
  const tell = (source: Window, news: object, password = word) => {
    const data = password + JSON.stringify(news);
    act(() => window.dispatchEvent(new MessageEvent('message', { source, data })));
  };

  tell(window, { height: 300 });
  tell(own, { height: 300 }, '');
  tell(own, { height: 'high' });
  expect(setWebViewHeight).not.toHaveBeenCalled();
  tell(own, { height: 300 });
  tell(own, { height: 1e9 });
  expect(setWebViewHeight.mock.calls).toEqual([[300], [20_000]]);

  tell(window, { link: 'https://evil.example' });
  tell(own, { link: 'https://evil.example' }, '');
  tell(own, { link: 'https://example.com/rules' });
  expect(jest.mocked(openExternal).mock.calls).toEqual([['https://example.com/rules']]);
});
