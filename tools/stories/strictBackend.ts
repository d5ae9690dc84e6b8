import { Hono } from 'hono';
import { day } from '../../backend/days';
import { type Env, signedIn } from '../../backend/feature';
import { features } from '../../backend/features';
import { plan } from '../../backend/planner/planned';

export { createApp } from '../../backend/app';

const rest = new Hono<Env>();

// The local back end knows a repeated report and adds nothing. Nobody promises that for the real one, so here each
// report counts, and the lists show it.

rest.post('/workouts/:id{\\d+}/complete_workout/', (c) => {
  const done = { completed: true, completed_at: new Date().toISOString() };
  const workoutId = Number(c.req.param('id'));
  plan(c.var.data.planner, { member: signedIn(c).id, workoutId, date: day(), ...done });
  return c.json({ id: workoutId, completed: true });
});

rest.post('/exercises/:id{\\d+}/user-data/', async (c) => {
  const { uploadedSets } = c.var.data;
  const exercise = Number(c.req.param('id'));
  const { workout, exercise_group, created_at, sets } = await c.req.json();
  const upload = { exercise, workout, exercise_group, created_at, sets };
  uploadedSets.push({ id: uploadedSets.length, member: signedIn(c).id, ...upload });
  return c.json({}, 201);
});

rest.get('/workouts/:id{\\d+}/user_exercise_data/', (c) => {
  const { id } = signedIn(c);
  const hers = c.var.data.uploadedSets.filter(({ member }) => member === id);
  return c.json(hers.filter(({ workout }) => workout === Number(c.req.param('id'))));
});

features.unshift({ rest });
