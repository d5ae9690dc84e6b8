import { type ByLink, readLink } from '@/shell/links/linkValues';
import { screens } from './screens';

/** The parameters with which a link may open the screen; null where it may not. */
export function readLinkTo(name: string, params: unknown) {
  const byLink = Object.hasOwn(screens, name)
    ? screens[name as keyof typeof screens].byLink
    : undefined;
  return byLink ? readLink(byLink as ByLink<Record<string, unknown>>, params) : null;
}
