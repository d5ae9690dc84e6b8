/** Hides about three of ten characters behind "*", and always at least one. */
export function maskString(text: string, random = Math.random) {
  const masked = text.replace(/./gu, (character) => (random() > 0.7 ? '*' : character));
  return masked.includes('*') ? masked : `*${text.slice(1, -1)}*`;
}
