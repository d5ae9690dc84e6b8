import { Hono } from 'hono';
import type { Env } from '../feature';
import { readCover } from './cover';
import { drawCover } from './drawCover';
import { moveFiles } from './moves';

/** Covers for everything that the data shows: see `cover`. */
export const media = new Hono<Env>();
media.route('/', moveFiles);

/** The pictures asked for last, by their path. */
const recent = new Map<string, ReturnType<typeof drawCover>>();
const KEPT = 100;

media.get('/covers/*', async (c) => {
  const { path } = c.req;
  const asked = readCover(path);
  if (!asked) return c.notFound();

  const picture = recent.get(path) ?? drawCover(asked);
  // A map keeps the order of entry, so its first picture is the one that was asked for longest ago.
  recent.delete(path);
  recent.set(path, picture);
  const [oldest = path] = recent.keys();
  if (recent.size > KEPT) recent.delete(oldest);

  c.header('Content-Type', 'image/png');
  c.header('Cache-Control', 'public, max-age=31536000, immutable');
  return c.body(new Uint8Array(await picture));
});
