const named = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    hellip: '…',
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    laquo: '«',
    raquo: '»',
    bull: '•',
    middot: '·',
    deg: '°',
    times: '×',
    divide: '÷',
    plusmn: '±',
    frac14: '¼',
    frac12: '½',
    frac34: '¾',
    euro: '€',
    pound: '£',
    cent: '¢',
    copy: '©',
    reg: '®',
    trade: '™',
    hearts: '♥',
  }),
);

/** Written behind a letter: `&eacute;` is an e with an acute accent. */
const accents = new Map(
  Object.entries({
    grave: '\u0300',
    acute: '\u0301',
    circ: '\u0302',
    tilde: '\u0303',
    uml: '\u0308',
    ring: '\u030a',
    cedil: '\u0327',
  }),
);

const numbered = (code: number) => (code <= 0x10ffff ? String.fromCodePoint(code) : '\ufffd');

/** Writes out `&amp;`, `&#233;` and the like. What it doesn't know stays as it is. */
export const decodeEntities = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|([a-z]+\d*));/gi, (entity, decimal, hexadecimal, name) => {
    if (decimal) return numbered(Number(decimal));
    if (hexadecimal) return numbered(Number.parseInt(hexadecimal, 16));
    const accent = accents.get(name.slice(1));
    return accent ? (name[0] + accent).normalize() : (named.get(name) ?? entity);
  });
