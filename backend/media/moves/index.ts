/*
 * Serves exercise media over HTTP: pictures are drawn as SVG and rendered to PNG on request, while
 * videos are read from a folder beside the code. Names in an address are looked up among the known
 * trainers, moves or equipment first, and an unknown one gets a 404. Both kinds of answer share
 * the same cache headers.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { type Context, Hono } from 'hono';
import type { Env } from '../../feature';
import { trainers } from '../trainers';
import { drawMove } from './drawMove';
import { drawEquipment, isEquipment } from './equipment';
import { type MoveName, moves } from './moves';

/** Pictures and videos of exercises, and pictures of what they need. */
export const moveFiles = new Hono<Env>();

const VIDEOS = join(__dirname, 'videos');
/**
 * A browser may keep a file for a year without asking again, so new content under an old address
 * can stay unseen.
 */
const forAYear = { 'Cache-Control': 'public, max-age=31536000, immutable' };

async function picture(c: Context, svg: string) {
  const drawn = await renderAsync(svg, { font: { loadSystemFonts: false } });
  return c.body(new Uint8Array(drawn.asPng()), 200, { ...forAYear, 'Content-Type': 'image/png' });
}

/** Players ask for a video in parts, and some refuse a server that sends it whole. */
function video(c: Context, path: string) {
  if (!existsSync(path)) return c.notFound();
  const file = readFileSync(path);
  const headers = { ...forAYear, 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  if (from === undefined) return c.body(new Uint8Array(file), 200, headers);

  // An open end runs to the last byte: of 1000 bytes, "bytes=500-" gives 500 to 999. HTTP includes
  // the end and subarray does not, hence the + 1 below.
  const [start, end] = [Number(from), Math.min(Number(to || file.length), file.length - 1)];
  return c.body(new Uint8Array(file.subarray(start, end + 1)), 206, {
    ...headers,
    'Content-Range': `bytes ${start}-${end}/${file.length}`,
  });
}

for (const file of ['class.mp4', 'class-with-music.mp4']) {
  moveFiles.get(`/moves/${file}`, (c) => video(c, join(VIDEOS, file)));
}

moveFiles.get('/moves/:trainer/:file', (c) => {
  const { trainer, file } = c.req.param();
  const [move = '', format] = file.split('.');
  // Own keys only, so an inherited name such as toString is a 404 too.
  if (!Object.hasOwn(trainers, trainer) || !Object.hasOwn(moves, move)) return c.notFound();
  if (format === 'mp4') return video(c, join(VIDEOS, trainer, `${move}.mp4`));
  return picture(c, drawMove(trainer as keyof typeof trainers, move as MoveName));
});

moveFiles.get('/equipment/:file', (c) => {
  const name = c.req.param('file').replace('.png', '');
  return isEquipment(name) ? picture(c, drawEquipment(name)) : c.notFound();
});
