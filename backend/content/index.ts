import { Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { contentEntries } from './contentEntries';

const rest = new Hono<Env>();
export const content: Feature = { rest };

rest.get('/content/', (c) => {
  signedIn(c);
  return c.json(contentEntries);
});
