/*
 * Serves the guide challenges over REST: the offer, the classes of one choice, and a member's own
 * registrations with their planned workouts. Requests about a single registration go through one
 * helper that searches only those of the signed-in member. Joining and leaving happen in the
 * registrations module, which works on the shared data passed to it.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { type Env, type Feature, signedIn } from '../feature';
import { shown } from '../planner/planned';
import { listed } from '../workouts/workout';
import { guideChallenges as all, findGuideChallenge } from './guideChallenges';
import { join, leave, shownRegistration } from './registrations';

const rest = new Hono<Env>();
/** Some weeks beside a program, and who takes part in them. */
export const guideChallenges: Feature = { rest };

const CHALLENGES = '/workouts/guide-challenges';

rest.get(`${CHALLENGES}/`, (c) => {
  signedIn(c);
  return c.json(all.map(({ challenge }) => challenge));
});

rest.get(`${CHALLENGES}/workouts/`, (c) => {
  signedIn(c);
  const { guide_challenge, difficulty, workout_frequency } = c.req.query();
  // A missing or non-numeric id becomes NaN and finds no challenge. The answer is then an empty
  // list, not an error, and so it is for a level and frequency that are not offered together.
  const found = findGuideChallenge(Number(guide_challenge));
  return c.json((found?.workoutsOf(difficulty, workout_frequency) ?? []).map(listed));
});

const registrationsOf = (c: Context<Env>) => {
  const { id } = signedIn(c);
  return c.var.data.registrations.filter(({ member }) => member === id);
};

function asked(c: Context<Env>) {
  // Another member's registration gives the same 404 as one that does not exist.
  const found = registrationsOf(c).find(({ id }) => String(id) === c.req.param('id'));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

rest.get(`${CHALLENGES}/registrations/`, (c) => c.json(registrationsOf(c).map(shownRegistration)));
rest.post(`${CHALLENGES}/registrations/`, async (c) => {
  const { id } = signedIn(c);
  return c.json(shownRegistration(join(c.var.data, id, await c.req.json())), 201);
});
rest.get(`${CHALLENGES}/registrations/:id{\\d+}/user_workouts/`, (c) => {
  const { id } = asked(c);
  const planned = c.var.data.planner.filter(({ registration }) => registration === id);
  return c.json(planned.map(shown));
});
rest.post(`${CHALLENGES}/registrations/:id{\\d+}/unregister/`, (c) => {
  leave(c.var.data, asked(c));
  return c.json({ detail: 'You have left the challenge.' });
});
