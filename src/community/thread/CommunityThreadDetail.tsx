import { useState } from 'react';
import { ThreadText } from '@/constants/texts';
import type { NotificationType } from '@/services/profile/notificationSettings';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { Thread } from './Thread';
import { ThreadBar } from './ThreadBar';
import { useThreadPost } from './useThreadPost';

export type CommunityThreadParams = {
  /** The post, of which only the id is certain. A push message gives its numbers as texts. */
  item: {
    id: number | string;
    notification_id?: number;
    /** The comment that a notification is about. */
    forum_comment?: number | string | null;
    notification_type?: NotificationType;
  };
  routeOrigin?: 'notification';
  /** A push message brought her. */
  deepLink?: boolean;
};

/** A post of the forum with what others say about it. */
export function CommunityThreadDetail(props: ScreenProps<'CommunityThreadDetail'>) {
  const { navigation, route } = props;
  const { item, routeOrigin } = route.params;
  const [isDeleting, setDeleting] = useState(false);
  const { post, failure, isGone, reload } = useThreadPost(Number(item.id), isDeleting);

  if (post) {
    return <Thread {...props} post={post} isDeleting={isDeleting} setDeleting={setDeleting} />;
  }
  return (
    <UnloadedScreen
      navigation={navigation}
      bar={<ThreadBar navigation={navigation} isNotified={routeOrigin === 'notification'} />}
      failure={failure}
      {...(isGone ? { errorMsg: ThreadText.POST_GONE } : { reload })}
    />
  );
}
