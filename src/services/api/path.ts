/**
 * A path with values in it: path`/workouts/${id}/`. Each value becomes one segment or one part of
 * the query, whatever it holds. A value that would lead elsewhere ("..") is refused.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  const address = String.raw({ raw: texts }, ...values.map(encode));
  const [segments = ''] = address.split('?');
  if (segments.split('/').some((segment) => segment === '.' || segment === '..')) {
    throw new Error('A path cannot hold "." or ".."');
  }
  return address;
}

// Device tokens hold colons, which the server expects as they are.
const encode = (value: string | number) => encodeURIComponent(value).replaceAll('%3A', ':');
