import { useState } from 'react';
import { Errors } from '@/constants/texts';
import { uniqBy } from '@/helpers/lists';
import { alert } from '@/platform/alert';
import { fetchReplies } from '../api/comments';
import type { ForumComment } from '../state/comments';

/** The replies to a comment that the page holds. */
export type Replies = {
  /** Oldest first. */
  results: ForumComment[];
  /** How many there are before them. */
  earlier: number;
  /** The address of those before them. */
  next: string | null;
  /** The address of the page that came last: see `Page`. */
  last?: string;
  /** She has asked for them. One that she has just written shows without that. */
  isOpen: boolean;
  /** What is on its way: the newest ones, or the page at this address. */
  loading?: 'newest' | (string & {});
};

const none: Replies = { results: [], earlier: 0, next: null, isOpen: false };

/** The replies in a thread, by the comment below which they stand. The list forgets rows that are far away. */
export function useReplies(postId: number) {
  const [replies, setReplies] = useState<Record<number, Replies>>({});

  const change = (commentId: number, changed: (held: Replies) => Replies) =>
    setReplies((all) => ({ ...all, [commentId]: changed(all[commentId] ?? none) }));
  const changeResults = (commentId: number, changed: (results: ForumComment[]) => ForumComment[]) =>
    change(commentId, (held) => ({ ...held, results: changed(held.results) }));

  const load = async (commentId: number, next?: string | null) => {
    const loading = next ?? 'newest';
    change(commentId, (held) => ({ ...held, loading }));
    const [error, response] = await fetchReplies(postId, commentId, next);
    change(commentId, (held) => {
      // She has hidden them meanwhile.
      if (held.loading !== loading) return held;
      if (!response) return { ...held, loading: undefined };
      const { data } = response;
      const results = uniqBy([...data.results, ...held.results], ({ id }) => id);
      const earlier = Math.max(0, (data.count ?? 0) - results.length);
      return { results, earlier, next: data.next, last: data.address, isOpen: true };
    });
    if (error) alert(Errors.ERROR, Errors.GENERIC);
  };

  return {
    replies,
    load,
    hide: (commentId: number) => change(commentId, () => none),
    add: (commentId: number, reply: ForumComment) =>
      changeResults(commentId, (results) => [...results, reply]),
    remove: (commentId: number, replyId: number) =>
      change(commentId, (held) => ({
        ...held,
        results: held.results.filter(({ id }) => id !== replyId),
        next: held.next && (held.last ?? null),
        // What is on its way lies elsewhere now.
        loading: undefined,
      })),
    like: (commentId: number, replyId: number, liked_by_user: boolean) =>
      changeResults(commentId, (results) =>
        results.map((reply) =>
          reply.id === replyId
            ? { ...reply, liked_by_user, num_likes: reply.num_likes + (liked_by_user ? 1 : -1) }
            : reply,
        ),
      ),
  };
}
