import { checkUrl } from '@/helpers/addresses';

const isAbsolute = (path: string) => /^https?:\/\//i.test(path);

/**
 * The address of a path under a base. Lists name their next page by its whole address. A path that
 * would lead elsewhere is refused.
 */
export function resolveAddress(baseURL: string, path: string) {
  const [segments = ''] = path.split('?');
  if (segments.split('/').some((segment) => segment === '.' || segment === '..')) {
    throw new Error('A path cannot hold "." or ".."');
  }
  return isAbsolute(path) ? (checkUrl(path) ?? path) : `${baseURL}/${path.replace(/^\/+/, '')}`;
}

/** Whether an address belongs to the server of a base; only there may a credential go. */
export const isOwnServer = (baseURL: string, url: string) =>
  new URL(url).origin === new URL(baseURL).origin;
