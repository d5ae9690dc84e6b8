import { NavigationScreens } from '@/constants/routes';
import { notificationTypes } from '@/services/profile/notificationSettings';
import type { Navigation } from '@/shell/navigation/screenNavigation';

/** Shows the forum post that a push message is about. Any other message leads nowhere. */
export function openForumNotification(navigation: Navigation, data: Record<string, unknown>) {
  const id = digits(data.forum_post_id);
  if (!id) return;
  navigation.navigate(NavigationScreens.COMMUNITY_THREAD_DETAIL, {
    item: {
      id,
      forum_comment: digits(data.forum_comment_id),
      notification_type: Object.values(notificationTypes).find(
        (type) => type === data.notification_type,
      ),
    },
    routeOrigin: 'notification',
    deepLink: true,
  });
}

/** Ids arrive as text, and become part of an address. */
const digits = (id: unknown) => (/^\d+$/.test(String(id)) ? String(id) : undefined);
