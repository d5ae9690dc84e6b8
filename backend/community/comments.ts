/*
 * Serves the comments under a forum post: listing, writing, answering, deleting and liking. Reads
 * and lookups go through ofPost, which starts from what the signed-in member may see, so a comment
 * hidden from her gives 404 when she answers or likes it. Threads are one level deep: a comment
 * has either no parent or a top-level one. New comments are appended, and the listing takes that
 * order as their age.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';
import { type Env, signedIn } from '../feature';
import { page } from '../page';
import { keepPicture } from '../uploads/keepPicture';
import type { Comment } from './forum';
import { findPost, refuseOthers } from './posts';
import { storedText } from './storedText';
import { commentFor, seenBy } from './views';

export const comments = new Hono<Env>();

const PAGE_SIZE = 10;

const ofPost = (c: Context<Env>) => {
  const post = findPost(c);
  return seenBy(c.var.data, signedIn(c).id).comments.filter((comment) => comment.post === post.id);
};

comments.get('/forum/:id/comments/', (c) => {
  const all = ofPost(c);
  const { parent, page_size, notification_comment_id } = c.req.query();
  // Without a parent in the query both sides become an empty string, which selects the top-level
  // comments. The filter has made a new array, so reverse leaves the stored order alone.
  const newestFirst = all.filter((one) => String(one.parent ?? '') === (parent ?? '')).reverse();

  const named = all.find(({ id }) => String(id) === notification_comment_id);
  // A reply is not in the top-level list, so its parent is brought to the front instead: asking
  // for 131 puts 130 first.
  const first = newestFirst.find(({ id }) => id === (named?.parent ?? named?.id));
  const ordered = first ? [first, ...newestFirst.filter((one) => one !== first)] : newestFirst;

  // Cut while still newest first and turned only afterwards: of replies 1 to 6 in threes, the
  // first page is 4, 5, 6 and the next 1, 2, 3. A size of 0 or one that is no number falls back to
  // ten.
  const { results, ...others } = page(c, ordered, Number(page_size) || PAGE_SIZE);
  // Replies are read downwards, and earlier ones are fetched above them.
  if (parent) results.reverse();
  return c.json({ ...others, results: results.map(commentFor(c.var.data, signedIn(c).id)) });
});

comments.post('/forum/:id/comments/', (c) => write(c, null));

comments.post('/forum/:id/comments/:comment/reply/', (c) => {
  const answered = findComment(c);
  // Answering a reply attaches to its parent, which keeps the thread one level deep.
  return write(c, answered.parent ?? answered.id);
});

async function write(c: Context<Env>, parent: number | null) {
  const post = findPost(c);
  const { data } = c.var;
  const { text, image } = await c.req.parseBody();
  // Blank text is refused, and so is a file sent under this name.
  if (typeof text !== 'string' || !text.trim()) {
    throw new HTTPException(400, { message: 'A comment needs a text.' });
  }
  const member = signedIn(c).id;
  const comment: Comment = {
    id: Math.max(...data.forum.comments.map(({ id }) => id)) + 1,
    post: post.id,
    parent,
    author: member,
    text: storedText(text),
    image: image instanceof File ? keepPicture(data.uploads, image) : null,
    created_at: new Date(timeNow()).toISOString(),
    likes: 0,
    likedBy: [],
  };
  data.forum.comments.push(comment);
  return c.json(commentFor(data, member)(comment), 201);
}

comments.delete('/forum/:id/comments/:comment/', (c) => {
  const comment = findComment(c);
  // Throws for anyone else's comment, so it has to stand before the removal.
  refuseOthers(c, comment);
  const { forum } = c.var.data;
  // Replies go along with their parent; one pass is enough, as they have none of their own.
  forum.comments = forum.comments.filter(
    ({ id, parent }) => id !== comment.id && parent !== comment.id,
  );
  return c.body(null, 204);
});

comments.post('/forum/:id/comments/:comment/:mark{like|unlike}/', (c) => {
  const comment = findComment(c);
  const { id } = signedIn(c);
  // Taking her out first means that liking twice counts once and that unliking without a like
  // changes nothing.
  const others = comment.likedBy.filter((member) => member !== id);
  comment.likedBy = c.req.param('mark') === 'like' ? [...others, id] : others;
  return c.json(commentFor(c.var.data, id)(comment));
});

function findComment(c: Context<Env>) {
  const comment = ofPost(c).find(({ id }) => String(id) === c.req.param('comment'));
  if (!comment) throw new HTTPException(404, { message: 'This comment no longer exists.' });
  return comment;
}
