import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { randomText } from './crypto';
import type { HtmlFrameProps } from './HtmlFrameProps';
import { hearTextPage, textPage } from './textPage';

/** Shows HTML from outside the app, in a frame that has no access to the app's page and its storage. */
export function HtmlFrame({ html, onLoad, ...heard }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [word] = useState(randomText);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) hearTextPage(data, word, heard);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Text"
      sandbox="allow-scripts"
      srcDoc={textPage(html, word, "(text) => parent.postMessage(text, '*')")}
      onLoad={onLoad}
      style={{ flex: 1, border: 0 }}
    />
  );
}
