type Ticker = { listeners: Set<() => void>; timer: ReturnType<typeof setInterval> };

const tickers = new Map<number, Ticker>();

/** Calls back at an interval that all who ask for the same one share. Gives the function that ends it. */
export function everyTick(interval: number, listener: () => void) {
  const ticker = tickers.get(interval) ?? startTicker(interval);
  ticker.listeners.add(listener);

  return () => {
    ticker.listeners.delete(listener);
    if (ticker.listeners.size > 0) return;
    clearInterval(ticker.timer);
    tickers.delete(interval);
  };
}

function startTicker(interval: number) {
  const listeners = new Set<() => void>();
  const timer = setInterval(() => {
    for (const listener of listeners) listener();
  }, interval);
  const ticker = { listeners, timer };
  tickers.set(interval, ticker);
  return ticker;
}
