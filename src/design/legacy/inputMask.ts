type Place = { accepts: RegExp; keep?: (typed: string) => string };

const upperCase = (typed: string) => typed.toUpperCase();

/** What a mask's characters stand for. All others are literals, which the mask writes itself. */
const places: Record<string, Place | undefined> = {
  '1': { accepts: /\d/ },
  a: { accepts: /[ap]/ },
  A: { accepts: /[a-z]/i, keep: upperCase },
  '*': { accepts: /[a-z\d]/i },
  '#': { accepts: /[a-z\d]/i, keep: upperCase },
  m: { accepts: /\w/, keep: () => 'm' },
};

const isLiteral = (character: string | undefined): character is string =>
  character !== undefined && !places[character];

/** Lays the characters into the mask; null when one of them fits nowhere. */
function fill(mask: string, typed: string) {
  let text = '';
  for (const character of typed) {
    while (isLiteral(mask[text.length]) && mask[text.length] !== character) {
      text += mask[text.length];
    }
    const pattern = mask[text.length];
    if (pattern === undefined) break;

    const place = places[pattern];
    if (!place) text += character;
    else if (place.accepts.test(character)) text += place.keep?.(character) ?? character;
    else if (!isLiteral(character) || !mask.includes(character)) return null;
  }
  return text;
}

/**
 * What a masked field holds after it changed from `text` to `next`. Literals appear as soon as the place before
 * them is filled and go with it again. Null when there is nothing left to type.
 */
export function maskedText(mask: string, text: string, next: string) {
  const isGrowing = next.length > text.length;
  if (isGrowing && text.length >= mask.length) return null;

  let masked = fill(mask, next);
  if (masked === null) return text;
  if (isGrowing) {
    while (isLiteral(mask[masked.length])) masked += mask[masked.length];
  } else {
    while (isLiteral(mask[masked.length - 1])) masked = masked.slice(0, -1);
  }
  return masked;
}
