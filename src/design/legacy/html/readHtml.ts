import { decodeEntities } from './entities';
import { type Attributes, type Marks, marksOf, readAttributes } from './marks';

/** `at` is the place in the source, which tells blocks and runs apart. */
export type Run = Marks & { at: number; text: string };

type Place = {
  /** 1 to 6 */
  heading?: number;
  isQuote?: boolean;
  align?: 'center' | 'right';
  /** In how many lists it stands. */
  depth: number;
};

export type TextBlock = Place & {
  kind: 'text';
  at: number;
  runs: Run[];
  /** "•" or "3." */
  marker?: string;
};
export type ImageBlock = { kind: 'image'; at: number; address: string; description: string };
export type Block = TextBlock | ImageBlock | { kind: 'rule'; at: number };

type Element = { name: string; marks: Marks; place: Place; items: number };

const isBlock = (name: string) =>
  /^(?:p|div|section|article|header|footer|figure|figcaption|pre|center|h[1-6]|[uod]l|li|d[td]|blockquote|table|t[rdh])$/.test(
    name,
  );

const unread =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title|iframe|object|noscript|template|textarea|select|svg|audio|video)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;

// A tag; a tag that was cut off or is none of HTML's; text.
const token =
  /<(\/?)([a-z][\w-]*)((?:"[^"]*"|'[^']*'|[^"'<>])*)>|<[/!?a-z][^<>]*>?|((?:[^<]|<(?![/!?a-z]))+)/gi;

/** How deep tags may stand in each other. A forged text with thousands would keep the app busy for seconds. */
const DEEPEST = 50;

/** Stands where `CollapsibleText` and its like have cut a text to a length. */
const CUT = '...<moretext>';

/** Takes out the comments and elements that are not read, and what a cut has left of a tag or an entity. */
function readablePart(html: string) {
  const end = html.lastIndexOf(CUT);
  if (end < 0) return html.replace(unread, '');

  const shown = html.slice(0, end).replace(unread, '');
  const lastTag = shown.slice(shown.lastIndexOf('<'));
  const isCut =
    /^<(?:$|[/!?a-z])/i.test(lastTag) && !/^<(?:"[^"]*"|'[^']*'|[^"'>])*>/.test(lastTag);
  const whole = isCut ? shown.slice(0, -lastTag.length) : shown.replace(/&[#\w]{0,8}$/, '');
  return whole + html.slice(end);
}

function placeOf(name: string, attributes: Attributes, around: Place): Place {
  const css = attributes.get('style') ?? '';
  const align = /text-align\s*:\s*(center|right)/i.exec(css)?.[1] ?? attributes.get('align');
  return {
    ...around,
    ...(/^h[1-6]$/.test(name) && { heading: Number(name[1]) }),
    ...(name === 'blockquote' && { isQuote: true }),
    ...((align === 'center' || name === 'center') && { align: 'center' }),
    ...(align === 'right' && { align }),
    ...(isList(name) && { depth: around.depth + 1 }),
  };
}

const isList = (name: string) => name === 'ul' || name === 'ol';

/**
 * Reads what the app shows of an HTML text: paragraphs, headings, lists, pictures and marked words. Of all other tags
 * only the text remains, and of scripts and their like nothing. Tags that are left open or cut off do no harm.
 */
export function readHtml(html: string): Block[] {
  // Members write plain text, whose lines count.
  const isPlain = !/<(?:br|p|div|li|h[1-6])\b/i.test(html);
  const blocks: Block[] = [];
  const open: Element[] = [{ name: '', marks: {}, place: { depth: 0 }, items: 0 }];
  const innermost = () => open[open.length - 1] as Element;
  let runs: Run[] = [];
  let marker: string | undefined;

  const endBlock = () => {
    while (runs.length > 0) {
      const last = runs[runs.length - 1] as Run;
      last.text = last.text.trimEnd();
      if (last.text) break;
      runs.pop();
    }
    const first = runs[0];
    if (first) blocks.push({ kind: 'text', at: first.at, runs, marker, ...innermost().place });
    if (first) marker = undefined;
    runs = [];
  };

  const addText = (text: string, at: number) => {
    const follows = runs[runs.length - 1]?.text ?? '\n';
    const added = /\s$/.test(follows) ? text.replace(/^ +/, '') : text;
    if (added && (runs.length > 0 || added.trim())) {
      runs.push({ ...innermost().marks, at, text: added });
    }
  };

  const close = (name: string) => {
    const at = open.findLastIndex((element) => element.name === name);
    if (at < 1) return;
    if (isBlock(name)) endBlock();
    open.length = at;
  };

  const start = (name: string, attributes: Attributes, at: number) => {
    if (name === 'br') return addText('\n', at);
    if (name === 'moretext' && innermost().marks.tag === 'moretext') return close(name);

    if (name === 'hr' || name === 'img') {
      endBlock();
      const address = attributes.get('src') ?? '';
      if (name === 'hr') blocks.push({ kind: 'rule', at });
      else if (/^https?:\/\//i.test(address)) {
        blocks.push({ kind: 'image', at, address, description: attributes.get('alt') ?? '' });
      }
      return;
    }

    if (isBlock(name)) {
      endBlock();
      close('p');
      const list = open.findLastIndex((element) => isList(element.name));
      if (name === 'li') {
        if (open.findLastIndex((element) => element.name === 'li') > list) close('li');
        const parent = open[list];
        if (parent) parent.items += 1;
        marker = parent?.name === 'ol' ? `${parent.items}.` : '•';
      }
    }
    if (open.length > DEEPEST) return;
    const { marks, place } = innermost();
    open.push({
      name,
      marks: { ...marks, ...marksOf(name, attributes) },
      place: placeOf(name, attributes, place),
      items: 0,
    });
  };

  for (const match of readablePart(html).matchAll(token)) {
    const [, slash, name, attributes = '', text] = match;
    if (text) {
      addText(decodeEntities(isPlain ? text : text.replace(/[ \t\r\n\f]+/g, ' ')), match.index);
    } else if (name && slash) close(name.toLowerCase());
    else if (name) start(name.toLowerCase(), readAttributes(attributes), match.index);
  }
  endBlock();
  return blocks;
}
