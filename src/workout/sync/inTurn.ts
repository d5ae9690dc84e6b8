import { Analytics } from '@/services/analytics/Analytics';
import { tokenStore } from '@/services/api/tokenStore';
import type { AppDispatch, RootState } from '@/store/store';
import { settleSession } from './settleSession';

export type Store = { dispatch: AppDispatch; getState: () => RootState };

/** What an upload gets. It calls `checkMember` right before each request that sends something. */
export type Turn = Store & { checkMember: () => void };

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * The server keeps one open session for each member. Whoever opens, reads, writes or closes one takes a turn, and
 * takes no other turn in it, which would never come. After each the session of the running workout is open again.
 *
 * A turn ends when another member signs in, who would get what it sends. It never fails; without a result it was
 * broken off.
 */
export function inTurn<Result>(store: Store, work: (turn: Turn) => Promise<Result>) {
  const { session } = tokenStore;
  const checkMember = () => {
    if (session !== tokenStore.session) throw new Error('The member has signed out');
  };
  const turn = { ...store, checkMember };
  const result = lastTurn
    .then(() => work(turn))
    .catch((error) => {
      Analytics.trackError('ERROR_SENDING_TRAINING', error);
      return undefined;
    });
  lastTurn = result.then(() => settleSession(turn)).catch(() => {});
  return result;
}
