import { type Context, Hono } from 'hono';
import type { Env } from '../feature';
import { readMedal } from './badge';
import { readCover } from './cover';
import { drawCover } from './drawCover';
import { drawMedal } from './drawMedal';
import { arriving, celebrated, filling, resting, several } from './medalAnimations';
import { moveFiles } from './moves';
import { wordmarkDrawer } from './wordmark';

/** Covers for everything that the data shows: see `cover`. */
export const media = new Hono<Env>();
media.route('/', moveFiles);

/** What was asked for last, by its path. */
const recent = new Map<string, Promise<Buffer | string>>();
const KEPT = 100;

/** Answers with what is drawn at its first request. */
async function drawn(c: Context<Env>, type: string, draw?: () => Promise<Buffer | string>) {
  if (!draw) return c.notFound();
  const { path } = c.req;
  const picture = recent.get(path) ?? draw();
  // A map keeps the order of entry, so its first picture is the one that was asked for longest ago.
  recent.delete(path);
  recent.set(path, picture);
  const [oldest = path] = recent.keys();
  if (recent.size > KEPT) recent.delete(oldest);

  c.header('Content-Type', type);
  c.header('Cache-Control', 'public, max-age=31536000, immutable');
  return c.body(new Uint8Array(Buffer.from(await picture)));
}

media.get('/covers/*', (c) => {
  const asked = readCover(c.req.path);
  return drawn(c, 'image/png', asked && (() => drawCover(asked)));
});

media.get('/wordmarks/:form/:ink/:file', (c) => {
  const { form, ink, file } = c.req.param();
  return drawn(c, 'image/png', wordmarkDrawer(form, ink, file));
});

media.get('/badges/several.json', (c) => drawn(c, 'application/json', asText(several)));

media.get('/badges/:look/:file', (c) => {
  const { look, file } = c.req.param();
  const medal = readMedal(file);
  if (!medal) return c.notFound();
  if (look === 'earned' || look === 'untouched') {
    return drawn(c, 'image/png', () => drawMedal(medal, look === 'earned'));
  }
  const animation = Object.hasOwn(animations, look) && animations[look as keyof typeof animations];
  return drawn(c, 'application/json', animation ? asText(() => animation(medal)) : undefined);
});

const animations = { arriving, resting, celebrated, filling };

const asText = (make: () => Promise<object>) => async () => JSON.stringify(await make());
