let count = 0;
const followers = new Set<() => void>();

/** Counts how often she has joined a challenge or left one. What shows her challenges is out of date then. */
export const membershipChanges = {
  count: () => count,
  add: () => {
    count += 1;
    for (const follow of followers) follow();
  },
  subscribe: (follow: () => void) => {
    followers.add(follow);
    return () => {
      followers.delete(follow);
    };
  },
};
