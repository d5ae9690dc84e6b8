/** Runs only the last call of a burst, once the wait in milliseconds has passed. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait = 300) {
  let pending: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(pending);
    pending = setTimeout(() => run(...args), wait);
  };
}
