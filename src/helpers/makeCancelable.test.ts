/*
 * Checks that cancelling replaces a result as well as an error with `isCanceled`, and leaves other
 * promises alone.
 */
import { makeCancelable } from './makeCancelable';

test('a cancelled promise rejects whatever it comes to', async () => {
  const [kept, resolved, failed] = [
    makeCancelable(Promise.resolve('done')),
    makeCancelable(Promise.resolve('done')),
    makeCancelable(Promise.reject(new Error('failed'))),
  ];
  // This is early enough although the given promises have already settled: the flag is read in a
  // later microtask.
  resolved.cancel();
  failed.cancel();
  await expect(kept.promise).resolves.toBe('done');
  await expect(resolved.promise).rejects.toEqual({ isCanceled: true });
  await expect(failed.promise).rejects.toEqual({ isCanceled: true });
});
