import { settings } from '@/constants/settings';
import { outsideService } from './outsideService';
import type { SharedPage } from './SharedPage';

export type LinkParams = Record<string, unknown>;

const client = settings.BRANCH_KEY ? loadClient() : undefined;

function loadClient() {
  const { default: branch } =
    require('react-native-branch') as typeof import('react-native-branch');
  return branch;
}

/** Links that lead into the app, also past an installation. Off without `BRANCH_KEY`. */
export const links = outsideService({
  /** What the link that opened the app carries; waits until the service has read it. */
  latestParams: async (): Promise<LinkParams> =>
    (await client?.getLatestReferringParams(true)) ?? {},
  identify: (memberKey: string) => {
    client?.setIdentity(memberKey);
    client?.setRequestMetadata('$mixpanel_distinct_id', memberKey);
  },
  /** A visitor has become a member. */
  completeRegistration: () => {
    if (!client) return;
    const { BranchEvent } = require('react-native-branch') as typeof import('react-native-branch');
    new BranchEvent(BranchEvent.CompleteRegistration).logEvent();
  },
  logout: () => client?.logout(),
  /** A short address of the page; none without the service. */
  addressOf: async ({ id, title, description }: SharedPage): Promise<string | undefined> => {
    const page = await client?.createBranchUniversalObject(id, {
      locallyIndex: true,
      title,
      contentDescription: description,
      contentImageUrl: '',
    });
    return (await page?.generateShortUrl({ feature: 'referral', channel: 'RNApp' }))?.url;
  },
});
