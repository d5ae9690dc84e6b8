/*
 * Gives tests a set of routes that read and change the `State` of a running back end. They work on
 * the same object that the `steered` middleware reads, so a prepared answer or a new clock counts
 * from the next request on. Failures to find a member end as 404.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { refuseTokens } from '../members/tokens';
import { firstState, type State } from './state';
import { trainingOf } from './training';

/** The requests with which tests steer a back end. */
export function controlRoutes(state: State) {
  const control = new Hono();

  control.post('/reset', async (c) => {
    const { now } = JSON.parse((await c.req.text()) || '{}');
    // The fields are replaced inside the same object, because others hold on to it. Without `now`
    // the lead falls back to 0, the machine's own time.
    Object.assign(state, firstState(now && aheadAt(now)));
    return c.body(null, 204);
  });
  control.post('/clock', async (c) => {
    const { now } = await c.req.json();
    // Only the clock moves; data, journal and prepared answers stay.
    state.ahead = aheadAt(now);
    return c.body(null, 204);
  });

  control.get('/requests', (c) => c.json(state.journal));

  control.post('/answers', async (c) => {
    state.answers.push(await c.req.json());
    return c.body(null, 204);
  });
  control.delete('/answers', (c) => {
    state.answers = [];
    return c.body(null, 204);
  });

  control.post('/expire', async (c) => {
    const { what } = await c.req.json();
    refuseTokens(state.data.members, what === 'all' ? ['identity', 'refresh'] : [what]);
    return c.body(null, 204);
  });

  // Looks in `state.data` at each call, since a reset swaps it, and returns the stored profile
  // itself, so the patch below changes the back end's data.
  const profileOf = (email: string) => {
    const account = state.data.members.accounts.find(({ profile }) => profile.email === email);
    if (!account) throw new HTTPException(404, { message: `No member ${email}.` });
    return account.profile;
  };
  control.patch('/members/:email', async (c) =>
    c.json(Object.assign(profileOf(c.req.param('email')), await c.req.json())),
  );
  control.get('/members/:email/training', (c) =>
    c.json(trainingOf(state.data, profileOf(c.req.param('email')).id)),
  );

  return control;
}

/** How far a clock is ahead that shows a time now. */
const aheadAt = (time: string) => Date.parse(time) - Date.now();
