import { type LinkTarget, linkTarget } from '@/shell/links/linkTarget';

/** Where a page of the editors leads: out of the app, or to one of its screens. */
export type PageMessage = { address: string } | { target: LinkTarget };

/** What a page may ask for with a message; null for all else. Fails with a text that is no JSON. */
export function pageMessage(text: string): PageMessage | null {
  const message: unknown = JSON.parse(text);
  const { type, url, screen, params } = (message ?? {}) as Record<string, unknown>;
  if (type !== 'navigation') return null;
  if (url) return typeof url === 'string' ? { address: url } : null;
  const target = linkTarget(screen, params);
  return target && { target };
}
