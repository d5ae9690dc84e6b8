/*
 * Tells the app by what it can narrow workouts, through GraphQL, and runs such a filter over REST.
 * Both REST routes pass the request body through the same helper, so for equal bodies the count
 * and the list rest on the same filter.
 */
import { type Context, Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { page } from '../page';
import { listed } from '../workouts/workout';
import { appFilters, filtered } from './filters';

const rest = new Hono<Env>();
/** Narrowing the catalogue by what the app's settings offer. */
export const filters: Feature = {
  rest,
  types: `
    extend type Query {
      Settings: Settings!
    }
    extend type Settings {
      appFilters: [WorkoutFilter!]!
    }
    type WorkoutFilter {
      key: String!
      name: String!
      options: [String!]!
      type: String!
      minVersion: String
    }
  `,
  resolvers: { Settings: { appFilters } },
};

async function asked(c: Context<Env>) {
  signedIn(c);
  return filtered(await c.req.json());
}

rest.post('/workouts/filter/count/', async (c) => c.json({ count: (await asked(c)).length }));

// A missing, zero or non-numeric page_size becomes undefined, as 0 and NaN are both falsy.
rest.post('/workouts/filter/', async (c) =>
  c.json(page(c, (await asked(c)).map(listed), Number(c.req.query('page_size')) || undefined)),
);
