import { SPACING, type SPACING_NAME } from '@/design/theme';

type Kind = 'm' | 'p';
type Side = '' | 't' | 'b' | 'l' | 'r' | 'v' | 'h';

/** "mt-s": margin at the top, of the spacing scale's step `S`. */
export type SpacingToken = `${Kind}${Side}-${Lowercase<SPACING_NAME>}`;

type Edge = '' | 'Top' | 'Bottom' | 'Left' | 'Right';
export type SpacerStyles = Partial<Record<`${'margin' | 'padding'}${Edge}`, number>>;

const KINDS: Record<string, 'margin' | 'padding'> = { m: 'margin', p: 'padding' };
const EDGES: Record<string, Edge[]> = {
  '': [''],
  t: ['Top'],
  b: ['Bottom'],
  l: ['Left'],
  r: ['Right'],
  v: ['Top', 'Bottom'],
  h: ['Left', 'Right'],
};

/** The margins and paddings that tokens name: `'mt-s ph-m'`. A later token wins over an earlier one. */
export function getSpacerStyles(tokens: SpacingToken | (string & {})): SpacerStyles {
  const styles: SpacerStyles = {};
  for (const token of tokens.trim().split(' ')) {
    const [prefix, step] = token.split('-');
    if (!prefix || !step) continue;

    const kind = KINDS[prefix.charAt(0)];
    // What follows a v or an h does not count.
    const edges = EDGES[prefix.slice(1).replace(/^([vh]).*/, '$1')] ?? [];
    const size = SPACING[(step.charAt(0).toUpperCase() + step.slice(1)) as SPACING_NAME];
    // An unknown step leaves a single side as it is, and clears the others.
    const isSingle = edges.length === 1 && edges[0] !== '';
    if (!kind || (size === undefined && isSingle)) continue;

    for (const edge of edges) styles[`${kind}${edge}`] = size;
  }
  return styles;
}
