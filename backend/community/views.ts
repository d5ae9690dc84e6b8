/*
 * Turns the stored forum into what one member gets to see. seenBy leaves out blocked authors, and
 * postFor and commentFor build their views on it, so their counts leave out the same comments that
 * the member cannot see.
 */
import type { Data } from '../features';
import { doneBy } from '../planner/completion';
import { type Author, authors } from './authors';
import type { Comment, Post } from './forum';

const firstAuthors: Author[] = Object.values(authors);

/**
 * Accounts come first, with a workout count taken from what they have done; the authors of the
 * demo data are the fallback. An id found in neither gives undefined.
 */
function authorOf(data: Data, id: number): Author | undefined {
  const profile = data.members.accounts.find((account) => account.profile.id === id)?.profile;
  if (!profile) return firstAuthors.find((author) => author.id === id);
  const { username, profile_image, forum_tagline } = profile;
  const completed_guide_workouts_count = doneBy(data, id).length;
  return { id, username, profile_image, forum_tagline, completed_guide_workouts_count };
}

/** What a member sees: nothing of those whom she has blocked. */
export function seenBy(data: Data, member: number) {
  const { posts, comments, blocked } = data.forum;
  const hidden = new Set(blocked.filter((one) => one.member === member).map((one) => one.author));
  const seenComments = comments.filter(({ author }) => !hidden.has(author));
  const isThere = new Set(seenComments.map(({ id }) => id));
  // A reply also goes when the comment directly above it is hidden, whoever wrote the reply.
  return {
    posts: posts.filter(({ author }) => !hidden.has(author)),
    comments: seenComments.filter(({ parent }) => parent === null || isThere.has(parent)),
  };
}

/**
 * With 5 stored likes and two members in likedBy, the number shown is 7.
 */
const liked = ({ likes, likedBy }: Post | Comment, member: number) => ({
  num_likes: likes + likedBy.length,
  liked_by_user: likedBy.includes(member),
});

/**
 * Takes the member first and the post second, so that a list filters the comments once and not
 * again for each post.
 */
export const postFor = (data: Data, member: number) => {
  const { comments } = seenBy(data, member);
  return (post: Post) => {
    const { id, title, content, tag, attachments, created_at, author, pinnedBy } = post;
    return {
      ...{ id, title, content, tag, attachments, created_at },
      author: authorOf(data, author),
      num_comments: comments.filter((comment) => comment.post === id).length,
      pinned_by_user: pinnedBy.includes(member),
      ...liked(post, member),
    };
  };
};

export const commentFor = (data: Data, member: number) => {
  const { comments } = seenBy(data, member);
  return (comment: Comment) => {
    const { id, text, image, created_at, author } = comment;
    return {
      ...{ id, text, image, created_at },
      user: authorOf(data, author),
      num_replies: comments.filter(({ parent }) => parent === id).length,
      ...liked(comment, member),
    };
  };
};
