export type PlaceholderData = Record<string, string | number | null | undefined>;

/** Puts each value in the place of the first "[name]" of its name. */
export const fillPlaceholders = (text: string, data: PlaceholderData) =>
  Object.entries(data).reduce(
    // Given as a text, a value with a dollar sign would be read as a pattern.
    (filled, [name, value]) => filled.replace(`[${name}]`, () => String(value ?? '')),
    text,
  );
