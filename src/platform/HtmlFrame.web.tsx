import { useEffect, useEffectEvent, useRef } from 'react';
import type { HtmlFrameProps } from './HtmlFrameProps';
import { CONTENT_HEIGHT, htmlPage, STOP_SCROLLING } from './htmlPage';

// A page can have loaded before its frame has a place in the app's page. Until then nothing in it has a size.
const script = `<script>
  function tellHeight() {
    if (document.body.offsetWidth === 0) return setTimeout(tellHeight, 20);
    parent.postMessage({ height: ${CONTENT_HEIGHT} }, '*');
    ${STOP_SCROLLING};
  }
  addEventListener('load', () => document.fonts.ready.then(tellHeight));
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    parent.postMessage({ link: link.href }, '*');
  });
</script>`;

/** Shows HTML from outside the app, in a frame that has no access to the app's page and its storage. */
export function HtmlFrame({ html, onLoad, onHeight, onLink }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const onMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow) return;
    if (typeof data?.height === 'number') onHeight(data.height);
    if (typeof data?.link === 'string') onLink(data.link);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Text"
      sandbox="allow-scripts"
      srcDoc={htmlPage(html) + script}
      onLoad={onLoad}
      style={{ flex: 1, border: 0 }}
    />
  );
}
