/**
 * A path with values in it: path`/workouts/${id}/`. Each value becomes one segment or one part of
 * the query, whatever it holds. The clients refuse one that would lead elsewhere ("..").
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: texts }, ...values.map(encode));

// Device tokens hold colons, which the server expects as they are.
const encode = (value: string | number) => encodeURIComponent(value).replaceAll('%3A', ':');
