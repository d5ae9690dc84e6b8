/** Puts each value in place of its placeholder: %{0} for the first, %{1} for the second. */
export const formatLabel = (label: string, ...values: unknown[]) =>
  values.reduce<string>(
    (text, value, place) =>
      typeof value === 'string' || typeof value === 'number'
        ? text.replace(`%{${place}}`, () => String(value))
        : text,
    label,
  );
