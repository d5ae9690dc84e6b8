/*
 * Lists, shows and changes the posts of the forum that the request's data holds in memory. A route
 * for a single post gets the stored object, mostly through findPost or ownPost, changes it in
 * place and answers with the view that postFor makes for the signed-in member. Input for a new or
 * edited post passes through readForm first.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';
import { type Env, signedIn } from '../feature';
import { page } from '../page';
import { keepPicture } from '../uploads/keepPicture';
import type { Post } from './forum';
import { storedText } from './storedText';
import { tags } from './tags';
import { postFor, seenBy } from './views';

export const posts = new Hono<Env>();

const shown = (c: Context<Env>, post: Post) => postFor(c.var.data, signedIn(c).id)(post);

posts.get('/forum/', (c) => {
  const { id } = signedIn(c);
  // Only the presence of pinned counts, not its value. Without q the search text is empty, which
  // every post contains.
  const { q = '', tag_id, pinned } = c.req.query();
  const wanted = q.trim().toLowerCase();
  // Elements in the content become spaces, so that a search does not find their names and the
  // words of two paragraphs do not run together.
  const found = seenBy(c.var.data, id).posts.filter(
    (post) =>
      (pinned === undefined || post.pinnedBy.includes(id)) &&
      (!tag_id || String(post.tag) === tag_id) &&
      `${post.title} ${post.content.replace(/<[^>]*>/g, ' ')}`.toLowerCase().includes(wanted),
  );
  // Views are made after paging, for the results of this page alone.
  const { results, ...others } = page(c, found);
  return c.json({ ...others, results: results.map(postFor(c.var.data, id)) });
});

// Has to stand before the route with :id, which would otherwise take "tags" for an id and answer
// 404.
posts.get('/forum/tags/', (c) => c.json(tags));

posts.get('/forum/:id/', (c) => c.json(shown(c, findPost(c))));

posts.post('/forum/', async (c) => {
  const { forum } = c.var.data;
  // The form is awaited first. From the new id to unshift nothing waits, so no other request can
  // take the same id in between.
  const post: Post = {
    ...(await readForm(c)),
    id: Math.max(...forum.posts.map(({ id }) => id)) + 1,
    author: signedIn(c).id,
    attachments: [],
    created_at: new Date(timeNow()).toISOString(),
    likes: 0,
    likedBy: [],
    pinnedBy: [],
    reportedBy: [],
  };
  // At the front, because the forum keeps its posts newest first.
  forum.posts.unshift(post);
  return c.json(shown(c, post), 201);
});

posts.patch('/forum/:id/', async (c) => {
  const post = ownPost(c);
  Object.assign(post, await readForm(c));
  return c.json(shown(c, post));
});

posts.delete('/forum/:id/', (c) => {
  const post = ownPost(c);
  const { forum } = c.var.data;
  // Comparing objects works because findPost returns the stored post and no copy.
  forum.posts = forum.posts.filter((one) => one !== post);
  return c.body(null, 204);
});

posts.post('/forum/:id/attach/', async (c) => {
  const post = ownPost(c);
  const { file } = await c.req.parseBody();
  if (!(file instanceof File)) throw new HTTPException(400, { message: 'There is no picture.' });
  // Ids are unique across all posts, since the route that deletes a picture gets no post id. If
  // the highest is 503, the next is 504; the 0 below covers a forum without pictures.
  const ids = c.var.data.forum.posts.flatMap(({ attachments }) => attachments.map(({ id }) => id));
  post.attachments.push({
    id: Math.max(0, ...ids) + 1,
    file: keepPicture(c.var.data.uploads, file),
  });
  return c.json(shown(c, post));
});

posts.delete('/forum/attachments/:id/', (c) => {
  const id = Number(c.req.param('id'));
  const post = c.var.data.forum.posts.find(({ attachments }) =>
    attachments.some((attachment) => attachment.id === id),
  );
  if (!post) throw gone();
  refuseOthers(c, post);
  post.attachments = post.attachments.filter((attachment) => attachment.id !== id);
  return c.body(null, 204);
});

posts.post('/forum/:id/report/', (c) => {
  const { id } = signedIn(c);
  const { reportedBy } = findPost(c);
  if (reportedBy.includes(id)) {
    throw new HTTPException(400, { message: 'You have already reported this post.' });
  }
  reportedBy.push(id);
  return c.json({ detail: 'Thank you. We will have a look.' });
});

/** What a member can do to a post and take back: her place in a list of it. */
const marks = {
  pin: { list: 'pinnedBy', isOn: true },
  unpin: { list: 'pinnedBy', isOn: false },
  like: { list: 'likedBy', isOn: true },
  unlike: { list: 'likedBy', isOn: false },
} as const;

posts.post('/forum/:id/:mark{pin|unpin|like|unlike}/', (c) => {
  const post = findPost(c);
  const { list, isOn } = marks[c.req.param('mark') as keyof typeof marks];
  const { id } = signedIn(c);
  // Taking the member out before adding her keeps her in the list once at most: a second like by 7
  // turns [3, 7] into [3, 7] again.
  post[list] = [...post[list].filter((member) => member !== id), ...(isOn ? [id] : [])];
  return c.json(shown(c, post));
});

const gone = () => new HTTPException(404, { message: 'This post no longer exists.' });

/**
 * Searches only what the member sees, so a post by an author she has blocked gives the same 404 as
 * one that does not exist.
 */
export function findPost(c: Context<Env>) {
  const { posts: seen } = seenBy(c.var.data, signedIn(c).id);
  const post = seen.find(({ id }) => String(id) === c.req.param('id'));
  if (!post) throw gone();
  return post;
}

function ownPost(c: Context<Env>) {
  const post = findPost(c);
  refuseOthers(c, post);
  return post;
}

export function refuseOthers(c: Context<Env>, { author }: { author: number }) {
  if (author !== signedIn(c).id) throw new HTTPException(403, { message: 'This is not yours.' });
}

/**
 * Returns just these three fields, so an edit cannot change the author or the likes. The tag must
 * be a number, as "1" is not equal to 1, and the tag that leads to a page is refused.
 */
async function readForm(c: Context<Env>) {
  const { title, content, tag } = await c.req.json();
  const topic = tags.find(({ id, web_link_url }) => id === tag && !web_link_url);
  if (!title?.trim() || !content?.trim() || !topic) {
    throw new HTTPException(400, { message: 'A post needs a title, a text and a tag.' });
  }
  return { title: String(title), content: storedText(content), tag: topic.id };
}
