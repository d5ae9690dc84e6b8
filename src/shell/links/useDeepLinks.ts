import { useEffect, useState } from 'react';
import { onAppUrl } from '@/platform/appUrls';
import { launchNotification } from '@/platform/launchNotification';
import { pushMessages } from '@/platform/pushMessages';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { branchDeepLinkSubscribe } from './branchDeepLinkSubscribe';
import { followPayload } from './followPayload';
import { handleDeepLink } from './handleDeepLink';
import { linkGate } from './linkGate';
import { openForumNotification } from './openForumNotification';

/** Follows what opens the app from outside, from the start until the screen goes. */
export function useDeepLinks(navigation: Navigation) {
  const [links] = useState(() => linkFollower(navigation));
  useEffect(() => links.stop, [links]);
  return { startDeeplinkHandler: links.start };
}

function linkFollower(navigation: Navigation) {
  const subscriptions: (() => void)[] = [];
  let isStopped = false;

  return {
    start: async () => {
      const follow = handleDeepLink(navigation);
      subscriptions.push(
        onAppUrl((url) => linkGate.pass(() => follow({ url }))),
        pushMessages.onOpened((data) =>
          linkGate.pass(() => openForumNotification(navigation, data)),
        ),
      );

      const notification = await launchNotification.take();
      if (isStopped) return;
      if (notification) {
        linkGate.pass(() => openForumNotification(navigation, notification));
      } else {
        subscriptions.push(
          branchDeepLinkSubscribe((payload) =>
            linkGate.pass(() => followPayload(navigation, payload)),
          ),
        );
      }
    },
    stop: () => {
      isStopped = true;
      linkGate.forgetLink();
      for (const end of subscriptions.splice(0)) end();
    },
  };
}
