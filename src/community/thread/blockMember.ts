import { ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { NavigationService } from '@/shell/navigation/NavigationService';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { blockForumUser } from '../api/blocking';
import type { ForumMember } from '../state/ForumPost';
import { confirmAction } from './confirmAction';

/**
 * If she means it, this leads back to the forum, which is then without what that member has written. Where she has gone
 * on meanwhile she stays.
 */
export const blockMember = (
  { id, username }: ForumMember,
  navigation: Navigation,
  onConfirm: () => void,
) =>
  confirmAction(ThreadText.confirmBlock(username), async () => {
    onConfirm();
    const isBlocked = await blockForumUser(id);
    if (!isBlocked) return alert('', ThreadText.blockFailed(username));
    alert('', ThreadText.blocked(username));
    const lead = navigation.isFocused() ? navigation.navigate : NavigationService.tell;
    lead('Community', { refreshForumTimeStamp: Date.now() });
  });
