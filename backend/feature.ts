import type { Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Data } from './features';
import type { UserProfile } from './members/accounts';

/** What a handler finds in `c.var`: the data of this back end, and `signedIn(c)` gives the member. */
export type Env = { Variables: { data: Data; member: UserProfile | undefined } };

export const BASES = {
  rest: '/api',
  fitness: '/fitness',
  messaging: '/messaging',
  identity: '/identity',
  media: '/media',
} as const;

/** What a feature brings: routes under the bases above, and its share of the GraphQL schema. */
export type Feature = { [Base in keyof typeof BASES]?: Hono<Env> } & {
  /** Definitions. Types that features share (`Query`, `Content` …) are only ever extended. */
  types?: string;
  /** Functions for the fields of a root such as `Content`; they get the same `c` as a route. */
  resolvers?: Record<string, Record<string, Resolver>>;
};

type Resolver = (args: never, c: Context<Env>) => unknown;

/** The member whose token came with the request. Without a valid one the answer is 401. */
export function signedIn(c: Context<Env>): UserProfile {
  if (!c.var.member) throw new HTTPException(401, { message: 'Please sign in.' });
  return c.var.member;
}
