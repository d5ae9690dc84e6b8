/** The given promise, which rejects with `isCanceled` once it settles after a `cancel`. */
export function makeCancelable<Value>(given: Promise<Value>) {
  let isCanceled = false;
  const promise = given.finally(() => (isCanceled ? Promise.reject({ isCanceled }) : undefined));
  return {
    promise,
    cancel: () => {
      isCanceled = true;
    },
  };
}
