import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { randomText } from './crypto';
import { htmlPage } from './htmlPage';
import type { LivePageProps } from './LivePageProps';
import { linkPresses, SHOWN_IN_PAGE } from './linkPresses';
import { openExternal } from './openExternal';

/** A page from outside the app that scrolls, follows its links, and can speak to the app. */
export function LivePage({ html, onMessage }: LivePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Whatever the page's links lead to speaks from the same window, but does not know this word.
  const [password] = useState(randomText);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || data?.password !== password) return;
    if (data.link) openExternal(String(data.link));
    else onMessage(String(data.text));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  // Pages speak as they do on phones.
  const script = `<script>{
    const tell = (news) => parent.postMessage({ password: '${password}', ...news }, '*');
    window.ReactNativeWebView = { postMessage: (text) => tell({ text }) };
    ${linkPresses('(link) => tell({ link })', SHOWN_IN_PAGE)}
  }</script>`;
  return (
    <iframe
      ref={frame}
      title="Page"
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      srcDoc={htmlPage(script + html)}
      style={{ flex: 1, border: 0 }}
    />
  );
}
