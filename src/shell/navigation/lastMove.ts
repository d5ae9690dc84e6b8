/** "open" shows a screen; "quiet" tidies up, which is no news for analytics. */
type Move = 'open' | 'quiet';

let last: Move | undefined;

/** What the app has just asked of the navigators. Going back, by whatever means, leaves no trace here. */
export const lastMove = {
  /** A screen that tidies up while it opens has still opened. */
  set: (move: Move) => {
    if (last !== 'open') last = move;
  },
  /** Gives it once. */
  take: () => {
    const move = last;
    last = undefined;
    return move;
  },
};
