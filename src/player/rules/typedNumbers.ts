/** A typed weight, with a decimal comma or point; 0 without one. */
export const readWeight = (text: string) => Number.parseFloat(text.replace(',', '.')) || 0;

export const readWholeNumber = (typed?: string | number | null) =>
  Number.parseInt(String(typed), 10) || 0;

// What a field takes while she types. An emptied field is always fine.

/** A whole number. */
export const isDigits = (text: string) => /^\d*$/.test(text);

/** A number, with a decimal point or comma if she likes. */
export const isDecimal = (text: string) => /^\d*[.,]?\d*$/.test(text);

/** The result of a strength test has three digits at most before the separator. */
export const isBenchmarkWeight = (text: string) => isDecimal(text) && readWeight(text) < 1000;
