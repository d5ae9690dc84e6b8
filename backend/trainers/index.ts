import { Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { page } from '../page';
import { catalogue } from '../workouts/catalogue';
import { listed } from '../workouts/workout';
import { trainers as all } from './trainers';

const rest = new Hono<Env>();
export const trainers: Feature = {
  rest,
  types: `
    type Trainer {
      id: Int!
      first_name: String!
      last_name: String!
      image_profile: String!
      image_onboarding: String!
    }
  `,
};

rest.get('/people/trainers/', (c) => {
  signedIn(c);
  return c.json(all);
});

rest.get('/people/trainers/:id/workouts/', (c) => {
  signedIn(c);
  const id = Number(c.req.param('id'));
  const hers = catalogue.filter(({ trainer }) => trainer?.id === id);
  return c.json(page(c, hers.map(listed)));
});
