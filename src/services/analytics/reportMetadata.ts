import { textWithoutSecrets, withoutSecrets } from './withoutSecrets';

/** What an error report tells about the failure; undefined when the data cannot be read. */
export function reportMetadata(data: unknown): Record<string, unknown> | undefined {
  try {
    if (data === null) return {};
    if (typeof data === 'object' && !(data instanceof Error)) {
      return { ...(withoutSecrets(data) as object) };
    }
    return { metadata: textWithoutSecrets(String(data)) };
  } catch {
    return undefined;
  }
}
