import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { randomText } from './crypto';
import { htmlPage } from './htmlPage';
import type { LivePageProps } from './LivePageProps';

/** A page from outside the app that scrolls, follows its links, and can speak to the app. */
export function LivePage({ html, onMessage }: LivePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Whatever the page's links lead to speaks from the same window, but does not know this word.
  const [password] = useState(randomText);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || data?.password !== password) return;
    onMessage(String(data.text));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  // Pages speak as they do on phones.
  const script = `<script>
    window.ReactNativeWebView = {
      postMessage: (text) => parent.postMessage({ password: '${password}', text }, '*'),
    };
  </script>`;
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
