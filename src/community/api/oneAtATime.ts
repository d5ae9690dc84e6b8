const running = new Set<string>();

/** Two quick presses are one wish: while the change of that name is on its way, another one is not sent and gives nothing. */
export async function oneAtATime<Result>(name: string, change: () => Promise<Result>) {
  if (running.has(name)) return undefined;
  running.add(name);
  try {
    return await change();
  } finally {
    running.delete(name);
  }
}
