import { ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { blockForumUser } from '../api/blocking';
import type { ForumMember } from '../state/ForumPost';

/** Leads back to the forum, which is then without what that member has written. */
export async function blockMember({ id, username }: ForumMember, navigation: Navigation) {
  const isBlocked = await blockForumUser(id);
  if (!isBlocked) return alert('', ThreadText.blockFailed(username));
  alert('', ThreadText.blocked(username));
  navigation.navigate('Community', { refreshForumTimeStamp: Date.now() });
}
