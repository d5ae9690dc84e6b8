import { Hono } from 'hono';
import type { Env, Feature } from '../feature';

const media = new Hono<Env>();
/** The pictures that members send. */
export const uploads: Feature = { media };

media.get('/uploads/:id', (c) => {
  const picture = c.var.data.uploads.get(c.req.param('id'));
  if (!picture) return c.notFound();
  return c.body(picture.stream(), 200, { 'Content-Type': picture.type });
});
