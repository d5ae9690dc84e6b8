/*
 * Joins the routes for posts and comments with those for blocking an author into the forum
 * feature. Blocks are pairs of member and author in the shared forum data, where seenBy reads
 * them.
 */
import { type Context, Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { comments } from './comments';
import { helpPage } from './helpPage';
import { posts } from './posts';

const rest = new Hono<Env>();
/** The forum. */
export const community: Feature = { rest, media: helpPage };

rest.post('/forum/block', async (c) => {
  const author = await othersId(c);
  c.var.data.forum.blocked.push({ member: signedIn(c).id, author });
  return c.json({ success: true });
});

rest.post('/forum/unblock', async (c) => {
  const author = await othersId(c);
  const { id } = signedIn(c);
  const { forum } = c.var.data;
  // Removes every equal pair, so one call is enough even after blocking twice.
  forum.blocked = forum.blocked.filter((one) => one.member !== id || one.author !== author);
  return c.json({ success: true });
});

const othersId = async (c: Context<Env>) => Number((await c.req.json()).user_id);

rest.route('/', posts);
rest.route('/', comments);
