const SECRET_FIELD = /^(config|request|headers)$|authorization|token|password/i;

// Names are short: without a limit a long text would hold up the app.
const SECRETS_IN_TEXT = [
  /\bbearer\s+[^\s"',}]*/gi,
  /"[^"]{0,40}(authorization|token|password)[^"]{0,40}"\s*:\s*"([^"\\]|\\.)*"/gi,
  /[^?&=\s]{0,40}(token|password)[^?&=\s]{0,40}=[^&\s]*/gi,
];
const REMOVED = '[removed]';

export const textWithoutSecrets = (text: string) =>
  SECRETS_IN_TEXT.reduce((rest, secret) => rest.replace(secret, REMOVED), text);

/** A copy that can leave the device: no request, no headers, no credential at any depth. */
export function withoutSecrets(value: unknown, copies = new Map<object, unknown>()): unknown {
  if (typeof value === 'string') return textWithoutSecrets(value);
  if (typeof value !== 'object' || value === null) return value;
  if (!copies.has(value)) {
    copies.set(value, '[circular]');
    copies.set(value, copyOf(value, copies));
  }
  return copies.get(value);
}

function copyOf(value: object, copies: Map<object, unknown>) {
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item, copies));

  const fields = Object.entries({ ...requestedPath(value), ...value })
    .filter(([name]) => !SECRET_FIELD.test(name))
    .map(([name, field]) => [name, withoutSecrets(field, copies)]);
  if (!(value instanceof Error || value instanceof Date)) return Object.fromEntries(fields);

  // Neither has its text among its fields.
  const text = textWithoutSecrets(String(value));
  return fields.length ? { message: text, ...Object.fromEntries(fields) } : text;
}

/** Of the request of a failed call only this is told: where it went. */
function requestedPath({ config }: { config?: { url?: unknown } | null }) {
  if (typeof config?.url !== 'string') return undefined;
  const [path] = config.url.split('?');
  return { path };
}
