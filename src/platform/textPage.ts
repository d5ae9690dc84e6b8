import type { HtmlFrameProps } from './HtmlFrameProps';
import { htmlPage } from './htmlPage';
import { linkPresses } from './linkPresses';

/** What leads on to another page by itself. */
const REFRESH = /<meta\b[^>]*\bhttp-equiv\s*=\s*["']?refresh[^>]*>/gi;

/**
 * A page around HTML in which no script runs but the app's own: it alone knows the word. It gives `post` texts for
 * `hearTextPage`.
 */
export const textPage = (html: string, word: string, post: string) =>
  htmlPage(`
    <meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${word}'">
    <script nonce="${word}">{
      const tell = (news) => (${post})('${word}' + JSON.stringify(news));
      // A page can have loaded before its view has a place in the app. Until then nothing in it has a size.
      const tellHeight = () => {
        if (document.body.offsetWidth === 0) return setTimeout(tellHeight, 20);
        tell({ height: Math.max(document.body.offsetHeight, document.body.scrollHeight) });
        // It lies in a view of its own height, and never scrolls.
        document.body.style.overflow = 'hidden';
      };
      addEventListener('load', () => document.fonts.ready.then(tellHeight));
      ${linkPresses('(link) => tell({ link })', /^#/)}
    }</script>
    ${html.replace(REFRESH, '')}`);

/** Other pages and frames in the view can speak too, but do not know the word. */
export function hearTextPage(
  text: unknown,
  word: string,
  { onHeight, onLink }: Pick<HtmlFrameProps, 'onHeight' | 'onLink'>,
) {
  if (typeof text !== 'string' || !text.startsWith(word)) return;
  const { height, link } = JSON.parse(text.slice(word.length));
  if (height !== undefined) onHeight(height);
  else onLink(link);
}
