import { tokenStore } from './tokenStore';

/** Whoever calls while the work is still running gets the result of that run, unless it was begun for another member. */
export function joined<Result>(work: () => Promise<Result>) {
  let running: { session: number; result: Promise<Result> } | undefined;
  return () => {
    const { session } = tokenStore;
    if (running?.session === session) return running.result;
    const result = work().finally(() => {
      if (running?.result === result) running = undefined;
    });
    running = { session, result };
    return result;
  };
}
