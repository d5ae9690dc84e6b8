/** The first text of what a refusal says of a field: a list of texts, or one alone. */
export function firstText(value: unknown) {
  const [text] = Array.isArray(value) ? value : [value];
  return typeof text === 'string' && text ? text : undefined;
}
