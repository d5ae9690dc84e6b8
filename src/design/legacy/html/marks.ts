import { decodeEntities } from './entities';

/** Tags of the app's own: a mentioned member, the author of a comment, "Read More" and "Read Less". */
export type OwnTag = 'taguser' | 'commentauthor' | 'moretext';

/** How a piece of text differs from the text around it. */
export type Marks = {
  bold?: boolean;
  italic?: boolean;
  underlined?: boolean;
  struck?: boolean;
  color?: string;
  link?: string;
  tag?: OwnTag;
};

export type Attributes = Map<string, string>;

const attribute = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g;

export const readAttributes = (source: string): Attributes =>
  new Map(
    // No honest tag is longer, and a forged one would take seconds to search.
    [...source.slice(0, 2000).matchAll(attribute)].map(
      ([, name = '', double, single, bare = '']) => [
        name.toLowerCase(),
        decodeEntities(double ?? single ?? bare),
      ],
    ),
  );

const marksOfTags = new Map<string, Marks>([
  ['b', { bold: true }],
  ['strong', { bold: true }],
  ['i', { italic: true }],
  ['em', { italic: true }],
  ['u', { underlined: true }],
  ['ins', { underlined: true }],
  ['s', { struck: true }],
  ['strike', { struck: true }],
  ['del', { struck: true }],
  ['taguser', { tag: 'taguser' }],
  ['commentauthor', { tag: 'commentauthor' }],
  ['moretext', { tag: 'moretext' }],
]);

const colour = /(?:^|;)\s*color\s*:\s*(#[\da-f]{3,8}|rgba?\([\d.,%\s]+\)|[a-z]+)\s*(?:;|$)/i;

/** Of an element's own CSS only what gives a text its meaning; the faces are the app's. */
function marksOfStyle(css: string): Marks {
  return {
    ...(/font-weight\s*:\s*(?:bold|[6-9]00)/i.test(css) && { bold: true }),
    ...(/font-style\s*:\s*italic/i.test(css) && { italic: true }),
    ...(/text-decoration[\w-]*\s*:[^;]*underline/i.test(css) && { underlined: true }),
    ...(/text-decoration[\w-]*\s*:[^;]*line-through/i.test(css) && { struck: true }),
    ...(colour.test(css) && { color: colour.exec(css)?.[1] }),
  };
}

export function marksOf(name: string, attributes: Attributes): Marks {
  const link = name === 'a' ? attributes.get('href')?.trim() : undefined;
  return {
    ...marksOfTags.get(name),
    ...marksOfStyle(attributes.get('style') ?? ''),
    ...(link && /^(?:https?:\/\/|mailto:)/i.test(link) && { link }),
  };
}
