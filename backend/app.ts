import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { withClock } from './clock';
import { controlRoutes } from './control';
import { firstState } from './control/state';
import { steered } from './control/steered';
import { BASES, type Env } from './feature';
import { features } from './features';
import { fewWords } from './fewWords';
import { answerGraphql } from './graphql';
import { fullMediaAddresses } from './mediaAddresses';
import { memberOfHeader } from './members/tokens';

const allowLocalPages = cors({
  origin: (origin) =>
    /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin) ? origin : null,
  allowHeaders: [
    'Accept',
    'Accept-Language',
    'Content-Type',
    'Authorization',
    'X-Device-Type',
    'X-Consumer',
    'X-App-Version',
    'X-Timezone-Offset',
    'X-User-ID',
  ],
  exposeHeaders: ['event_tracking'],
});

/** A back end with a state of its own. */
export function createApp() {
  const state = firstState();
  const app = new Hono<Env>();

  app.use((_c, next) => withClock(state.ahead, next));
  app.use(allowLocalPages, fullMediaAddresses, async (c, next) => {
    c.set('data', state.data);
    c.set('member', await memberOfHeader(state.data.members, c.req.header('Authorization')));
    await next();
  });

  app.route('/control', controlRoutes(state));
  for (const [name, base] of Object.entries(BASES) as [keyof typeof BASES, string][]) {
    if (name !== 'media') app.use(`${base}/*`, steered(state, name), fewWords);
    for (const { [name]: routes } of features) {
      if (routes) app.route(base, routes);
    }
  }
  app.post(`${BASES.fitness}/graphql`, answerGraphql);

  app.notFound((c) => {
    console.warn(`The local back end has no answer for ${c.req.method} ${c.req.path}`);
    return c.json({ detail: 'Not found.' }, 404);
  });
  app.onError((error, c) => {
    if (error instanceof HTTPException) {
      return error.res ?? c.json({ detail: error.message }, error.status);
    }
    // Its message quotes the body, which may hold a password.
    if (error instanceof SyntaxError) return c.json({ detail: 'This is not JSON.' }, 400);
    console.error(error);
    return c.json({ detail: 'Something went wrong in the local back end.' }, 500);
  });
  return app;
}
