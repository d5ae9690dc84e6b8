/** Whoever calls while the work is still running gets the result of that run. */
export function joined<Result>(work: () => Promise<Result>) {
  let running: Promise<Result> | undefined;
  return () => {
    running ??= work().finally(() => {
      running = undefined;
    });
    return running;
  };
}
