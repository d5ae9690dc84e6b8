/**
 * Finds every occurrence. `test` looks at its text alone: that of a plain global pattern goes on
 * from where it last stopped, and so misses every other text.
 */
const everywhere = (pattern: RegExp) =>
  Object.assign(pattern, { test: (text: string) => text.search(pattern) !== -1 });

export const regex = {
  /** A mention as the member writes it. */
  userFe: everywhere(/@\S+/g),
  /** An opening or a closing tag. */
  userTag: everywhere(/<\/*[A-Za-z][^>]*>/g),
  /** A mention and the blank behind it. */
  tagUserName: everywhere(/@\w+\s/g),

  /** The serving behind the name of an ingredient: (100 g) */
  ingredientNameSuffix: everywhere(/\([A-Za-z0-9._ ]+\)/g),
  /** What the name of a file on the device can't hold. */
  deviceImgPathName: everywhere(/[\\?%*:|"<>]/g),
  allSpaces: everywhere(/\s/g),
  allUnderscores: everywhere(/_/g),
  allParenthesis: everywhere(/[()]/g),
  spacesAndUnderscores: everywhere(/[\s_]/g),
  validDecimalCharacters: everywhere(/[,.]/g),

  // These match a whole text
  emailRegex: /^[\w.+-]+@[A-Za-z0-9.-]+\.[A-Za-z0-9]{2,5}$/,
  numerics: /^\d+([.,]\d*)?$/,
  validWeightInput: /^(\d+([.,]\d*)?)?$/,
} as const;
