import { type LinkClick, onLinkClick } from '@/platform/linkClicks';

/** As the link carries it; nothing in it is checked yet. */
export type LinkPayload = { action: 'navigation'; route?: unknown; params?: unknown };

/** Tells where the links of the link service lead. Gives the function that ends it. */
export const branchDeepLinkSubscribe = (onTarget: (payload: LinkPayload) => void) =>
  onLinkClick((click) => {
    const payload = payloadOf(click);
    if (payload?.action === 'navigation') onTarget(payload);
  });

function payloadOf({ error, params }: LinkClick): LinkPayload | null {
  if (error || !params?.['+clicked_branch_link'] || params['+non_branch_link']) return null;
  try {
    return JSON.parse(String(params.$custom_meta_tags));
  } catch {
    return null;
  }
}
