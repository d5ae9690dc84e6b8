/** Keeps the screen on, where the browser can. Gives the function that ends it. */
export function keepAwake() {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;

  // A page that is hidden loses the lock.
  const ask = () => {
    if (document.hidden) return;
    lock = navigator.wakeLock?.request().catch(() => undefined);
  };
  ask();
  document.addEventListener('visibilitychange', ask);

  return () => {
    document.removeEventListener('visibilitychange', ask);
    lock?.then((held) => held?.release());
  };
}
