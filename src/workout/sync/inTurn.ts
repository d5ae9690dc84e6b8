import { Analytics } from '@/services/analytics/Analytics';
import { tokenStore } from '@/services/api/tokenStore';
import type { AppDispatch, RootState } from '@/store/store';

export type Store = { dispatch: AppDispatch; getState: () => RootState };

/** What an upload gets. It calls `checkMember` right before each request that sends something. */
export type Turn = Store & { checkMember: () => void };

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Uploads wait for one another: two that run at once would send the same things twice. One ends when another member
 * signs in, who would get what it sends. It never fails; without a result it was broken off.
 */
export function inTurn<Result>(store: Store, upload: (turn: Turn) => Promise<Result>) {
  const { session } = tokenStore;
  const checkMember = () => {
    if (session !== tokenStore.session) throw new Error('The member has signed out');
  };
  const turn = lastTurn
    .then(() => upload({ ...store, checkMember }))
    .catch((error) => {
      Analytics.trackError('ERROR_SENDING_TRAINING', error);
      return undefined;
    });
  lastTurn = turn;
  return turn;
}
