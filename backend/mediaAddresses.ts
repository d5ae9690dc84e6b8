import type { MiddlewareHandler } from 'hono';
import { BASES } from './feature';

/**
 * Data names a picture by a path under /media. Answers carry its full address on the host that was
 * asked, so that a phone, a browser and a test on another port all reach it.
 */
export const fullMediaAddresses: MiddlewareHandler = async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;

  const text = await c.res.text();
  const { origin } = new URL(c.req.url);
  c.res = new Response(text.replaceAll(`"${BASES.media}/`, `"${origin}${BASES.media}/`), c.res);
};
