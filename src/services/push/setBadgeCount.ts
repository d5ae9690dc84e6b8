import { setAppBadge } from '@/platform/appBadge';

/** Shows the unread notifications on the app's icon. Without a count it stays as it is. */
export function setBadgeCount(count?: number | null) {
  if (count != null && count >= 0) setAppBadge(count);
}
