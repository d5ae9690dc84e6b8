import type { Context } from 'hono';

/** The page of a list that a request asks for, with the addresses of its neighbours. */
export function page<Item>(c: Context, all: Item[], size = 20) {
  const number = Math.max(1, Number(c.req.query('page')) || 1);
  const address = (other: number) => {
    if (other < 1 || (other - 1) * size >= all.length) return null;
    const url = new URL(c.req.url);
    url.searchParams.set('page', String(other));
    return url.href;
  };
  return {
    count: all.length,
    next: address(number + 1),
    previous: address(number - 1),
    results: all.slice((number - 1) * size, number * size),
  };
}
