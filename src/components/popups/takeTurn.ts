const queue: (() => void)[] = [];

/** Calls back once all who came before have ended. Gives the function that ends one's own turn, or the wait for it. */
export function takeTurn(begin: () => void) {
  queue.push(begin);
  if (queue[0] === begin) begin();

  return () => {
    const hadTurn = queue[0] === begin;
    queue.splice(queue.indexOf(begin), 1);
    if (hadTurn) queue[0]?.();
  };
}
