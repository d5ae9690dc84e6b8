/**
 * What the work gives; undefined when it fails or takes longer than the limit, in milliseconds. It
 * goes on all the same.
 */
export const within = <Result>(limit: number, work: Promise<Result>) =>
  new Promise<Result | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), limit);
    work
      .catch(() => undefined)
      .then((result) => {
        clearTimeout(timer);
        resolve(result);
      });
  });
