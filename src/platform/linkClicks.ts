import { settings } from '@/constants/settings';

/** An opening of the app, as the service for links reports it. */
export type LinkClick = { error?: string | null; params?: Record<string, unknown> };

/** Tells each opening of the app. Off without `BRANCH_KEY`. Gives the function that ends it. */
export function onLinkClick(listener: (click: LinkClick) => void): () => void {
  if (!settings.BRANCH_KEY) return () => {};
  const { default: branch } =
    require('react-native-branch') as typeof import('react-native-branch');
  return branch.subscribe({ onOpenComplete: listener });
}
