/** Reports whether the browser is online, at once and on every change. Returns the function that ends the reports. */
export function watchConnection(onReport: (isConnected: boolean | null) => void) {
  const report = () => onReport(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

export const knownConnection = (): boolean | undefined => navigator.onLine;
