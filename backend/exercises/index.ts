/*
 * Serves the exercise library and a member's own records of each exercise. Uploaded sets go into
 * `uploadedSets`, while notes and benchmark results come from the logged `sessions`, so the two
 * are separate stores. The routes for one exercise start with `asked`, which settles sign-in and
 * existence before anything is read or written.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { day } from '../days';
import { type Env, type Feature, signedIn } from '../feature';
import { page } from '../page';
import { historyOf, logExercise } from '../sessions/sessions';
import { exercises as all, findExercise } from './exercises';

const rest = new Hono<Env>();
/** The library of exercises, and what a member did of each. */
export const exercises: Feature = { rest };

/**
 * Sign-in is checked first, so a stranger gets 401 even for an id that does not exist.
 */
function asked(c: Context<Env>) {
  signedIn(c);
  const found = findExercise(Number(c.req.param('id')));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

rest.get('/exercises/', (c) => {
  signedIn(c);
  // Without a name this is an empty text, which every name includes, so the whole library is
  // listed.
  const name = c.req.query('name')?.trim().toLowerCase() ?? '';
  return c.json(
    page(
      c,
      Object.values(all).filter((one) => one.name.toLowerCase().includes(name)),
    ),
  );
});

rest.get('/exercises/:id{\\d+}/', (c) => c.json(asked(c)));

rest.post('/exercises/:id{\\d+}/user-data/', async (c) => {
  const { id: exercise } = asked(c);
  const { uploadedSets } = c.var.data;
  const { workout, exercise_group, created_at, sets } = await c.req.json();
  const sent = { exercise, workout, exercise_group, created_at, sets };
  // Numbers run from 1 by the length of the list, which holds as long as uploads are only ever
  // appended.
  const upload = { id: uploadedSets.length + 1, member: signedIn(c).id, ...sent };
  uploadedSets.push(upload);
  return c.json(upload, 201);
});

// The entry stays with its sets; only its note goes.
rest.delete('/exercises/:id{\\d+}/user-data/:entry/', (c) => {
  const { id: exercise } = asked(c);
  const { sessions } = c.var.data;
  const entry = historyOf(sessions, signedIn(c).id, `exercise::${exercise}`).find(
    ({ id }) => id === c.req.param('entry'),
  );
  if (!entry) return c.json({ detail: 'Not found.' }, 404);
  logExercise(sessions, signedIn(c).id, { ...entry, exerciseName: entry.name, notes: '' });
  return c.body(null, 204);
});

// The player notes a benchmark with the kind of test as its note.
rest.get('/exercises/:id{\\d+}/benchmark-user-data/', (c) => {
  const { id } = asked(c);
  // Keeps entries with sets whose note begins with "BENCHMARK (" or is as a whole like "5 RM"; a
  // missing note never fits.
  const results = historyOf(c.var.data.sessions, signedIn(c).id, `exercise::${id}`).filter(
    ({ notes, sets }) => /^BENCHMARK \(|^\d+ RM$/.test(notes ?? '') && sets.length > 0,
  );
  // A competition compares today's result with those before it.
  const isCompetition = c.req.query('type_of_program') === 'competition_challenge';
  // Today is the back end's own day, so it follows a clock set by a test.
  const shown = isCompetition
    ? results.filter(({ loggedAt }) => day(new Date(loggedAt)) !== day())
    : results;
  return c.json(
    shown.map(({ loggedAt, sets }) => ({
      created_at: loggedAt,
      sets: sets.map(({ reps, weight, unit, time = null }) => ({
        reps,
        weight,
        weight_unit: unit.toLowerCase(),
        time,
      })),
    })),
  );
});
