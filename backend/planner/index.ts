import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { isLastOfCompetition } from '../challenges/registrations';
import { addDays, day } from '../days';
import { type Env, type Feature, signedIn } from '../feature';
import { isFinished } from '../programs/memberPrograms';
import { newBadges } from '../rewards/badges';
import { closeSession } from '../sessions/sessions';
import { findWorkout } from '../workouts/findWorkout';
import { doneExercises } from './doneExercises';
import { type Planned, placeInDay, plan, shown } from './planned';

const rest = new Hono<Env>();
/** What a member plans to train, and what she has done of it. */
export const planner: Feature = { rest };

const ofMember = (c: Context<Env>) => {
  const { id } = signedIn(c);
  return c.var.data.planner
    .filter(({ member }) => member === id)
    .sort((one, other) => one.date.localeCompare(other.date) || one.order - other.order);
};

function entryOf(c: Context<Env>): Planned {
  const entry = ofMember(c).find(({ id }) => String(id) === c.req.param('id'));
  if (!entry) throw new HTTPException(404, { message: 'Not found.' });
  return entry;
}

/** Workouts that exist; a planner with others could not be shown. */
function known(workout: unknown) {
  const id = Number(workout);
  const found = findWorkout(id);
  if (!found) throw new HTTPException(400, { message: `There is no workout ${id}.` });
  return found;
}

rest.get('/users/workouts/', (c) => {
  const { start_date = '', end_date = '', workout_id = '' } = c.req.query();
  const wanted = ofMember(c).filter(
    ({ date, workoutId }) =>
      date >= start_date &&
      (!end_date || date <= end_date) &&
      (!workout_id || String(workoutId) === workout_id),
  );
  return c.json(wanted.map(shown));
});

rest.post('/users/workouts/', async (c) => {
  const { id: member } = signedIn(c);
  const wishes: { date: string; workout: number }[] = await c.req.json();
  const plans = wishes.map(({ date, workout }) => ({ member, date, workoutId: known(workout).id }));
  return c.json(
    plans.map((wished) => shown(plan(c.var.data.planner, wished))),
    201,
  );
});

// The days of a challenge follow one another.
rest.post('/users/multiday-workouts/', async (c) => {
  const { id: member } = signedIn(c);
  const { start_date, workout_id } = await c.req.json();
  const days = known(workout_id).children ?? [];
  const planned = days.map(({ id: workoutId }, place) =>
    plan(c.var.data.planner, { member, workoutId, date: addDays(start_date, place) }),
  );
  return c.json(planned.map(shown), 201);
});

rest.get('/users/workouts/next-planner-workout/', (c) => {
  const next = ofMember(c).find(
    ({ date, completed, hide_workout }) => date >= day() && !completed && !hide_workout,
  );
  return next ? c.json(shown(next)) : c.json({ detail: 'Nothing is planned.' }, 404);
});

rest.get('/users/workouts/:id{\\d+}/', (c) => {
  const entry = entryOf(c);
  const { sessions } = c.var.data;
  return c.json({ ...shown(entry), user_exercise_data: doneExercises(sessions, entry) });
});

const CHANGEABLE = new Set([
  'date',
  'order',
  'completed',
  'completed_at',
  'completion_type',
  'hide_workout',
  'skipped_warmup',
  'skipped_finisher',
  'stretch_routine',
] satisfies (keyof Planned)[]) as Set<string>;

rest.patch('/users/workouts/:id{\\d+}/', async (c) => {
  const entry = entryOf(c);
  const wishes: Partial<Planned> = await c.req.json();
  Object.assign(
    entry,
    Object.fromEntries(Object.entries(wishes).filter(([field]) => CHANGEABLE.has(field))),
  );
  if (wishes.order !== undefined) placeInDay(c.var.data.planner, entry);
  if (wishes.completed) {
    entry.restarted = false;
    closeSession(c.var.data.sessions, entry.member);
  }

  const program = c.var.data.memberPrograms.find(({ id }) => id === entry.programOfMember);
  const is_last_workout =
    wishes.completed === true && program !== undefined && isFinished(c.var.data, program);
  if (!wishes.completed) return c.json({ ...shown(entry), is_last_workout });
  return c.json({
    ...shown(entry),
    is_last_workout,
    is_final_competition_challenge_workout: isLastOfCompetition(c.var.data, entry),
    check_rewards: newBadges(c.var.data, entry.member).length > 0,
  });
});

rest.delete('/users/workouts/:id{\\d+}/', (c) => {
  const entry = entryOf(c);
  c.var.data.planner.splice(c.var.data.planner.indexOf(entry), 1);
  return c.body(null, 204);
});
