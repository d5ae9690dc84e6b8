/*
 * Serves workouts over REST and their effort texts and intro pages over GraphQL. Routes for one
 * workout go through a shared lookup, and most lists pass through a helper that adds the member's
 * own marks. The workouts are shared by all requests, so marks go onto copies, while completions,
 * restarts and favourites are written to the member's data.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Workout } from '../../src/workout/types';
import { type Env, type Feature, signedIn } from '../feature';
import { page } from '../page';
import { completeUnplanned, isCompleted } from '../planner/completion';
import { newBadges } from '../rewards/badges';
import { closeSession, historyOf } from '../sessions/sessions';
import { catalogue, categories, ofType } from './catalogue';
import { challenges } from './challenges';
import { classCategories } from './classCategories';
import { liveWorkouts } from './classes';
import { groupings, techniques } from './descriptions';
import { efforts } from './effort';
import { findWorkout } from './findWorkout';
import { screens } from './introPages';
import { stretchRoutine } from './recovery';
import { matches, search } from './search';
import { listed } from './workout';

/**
 * The feature below holds this same object, so the routes added further down are in place once the
 * module has loaded.
 */
const rest = new Hono<Env>();
/** The workouts outside of the planner, and what a member does with them. */
export const workouts: Feature = {
  rest,
  types: `
    extend type Query {
      Workouts: Workouts!
    }
    extend type Workouts {
      rpe(type: String!): Effort
      screens(workoutId: String!): [IntroPage!]
    }
    type Effort {
      type: String!
      title: String!
      description: String!
      imageUrl: String
    }
    type IntroPage {
      type: String!
      title: String!
      subtitle: String!
      content: String!
      videoUrl: String
      imageUrl: String
      rpe: Effort
    }
  `,
  resolvers: {
    Workouts: {
      screens,
      // hasOwn keeps inherited names such as toString from counting as a type. An unknown type
      // gives null, which the schema allows for this field.
      rpe: ({ type }: { type: string }) =>
        Object.hasOwn(efforts, type) ? { type, ...efforts[type as keyof typeof efforts] } : null,
    },
  },
};

/**
 * Finds the workout named in the path or ends the request with a 404, so handlers can use the
 * result without checking it. Their paths admit digits only, so Number never gets a word.
 */
function asked(c: Context<Env>): Workout {
  signedIn(c);
  const found = findWorkout(Number(c.req.param('id')));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

/** A workout as its member sees it: whether she has done it, and whether it is a favourite. */
function withMarks(c: Context<Env>, workout: Workout): Workout {
  const { id, favourite_workouts } = signedIn(c);
  // A copy, because writing marks on the workout itself would show them to other members. Children
  // are shortened by listed but get no marks of their own.
  return {
    ...workout,
    children: workout.children?.map(listed),
    completed: isCompleted(c.var.data, id, workout.id),
    favourite: favourite_workouts.includes(workout.id),
  };
}
const list = (c: Context<Env>, all: Workout[]) => all.map((one) => withMarks(c, listed(one)));

// Query values are strings, so the trainer's id is compared as one. A missing or empty filter lets
// everything through. Any non-empty paginate value asks for a page; otherwise the whole list is
// sent as an array.
rest.get('/workouts/', (c) => {
  const { q = '', trainer_id, workout_type, paginate } = c.req.query();
  const found = list(
    c,
    catalogue
      .filter(matches(q))
      .filter(({ trainer }) => !trainer_id || String(trainer?.id) === trainer_id)
      .filter(({ workout_colour }) => !workout_type || workout_colour === workout_type),
  );
  return c.json(paginate ? page(c, found) : found);
});

rest.get('/workouts/search/', (c) => {
  signedIn(c);
  return c.json(page(c, search(c.req.query('q') ?? '')));
});

rest.get('/workouts/exercise-type-descriptions/', (c) => {
  signedIn(c);
  const all = Object.entries(techniques);
  return c.json(all.map(([exercise_type, description]) => ({ exercise_type, description })));
});

rest.get('/workouts/workout-group-descriptions/', (c) => {
  signedIn(c);
  const all = Object.entries(groupings);
  return c.json(all.map(([workout_grouping, description]) => ({ workout_grouping, description })));
});

// The areas are fixed at load. Per request, just their children are replaced by marked copies.
rest.get('/workouts/other_workouts/', (c) =>
  c.json(categories.map(({ children, ...area }) => ({ ...area, children: list(c, children) }))),
);
rest.get('/workouts/yoga-and-barre/', (c) =>
  c.json({
    section_title: 'Yoga & Barre',
    workouts: list(c, [...ofType('YOGA'), ...ofType('BARRE')]),
  }),
);
rest.get('/workouts/challenges/', (c) => c.json(list(c, challenges)));

rest.get('/workouts/live-workouts/', (c) => c.json(list(c, liveWorkouts)));
// Leaves out categories without a live workout, so a member doesn't open an empty one.
rest.get('/workouts/live-workouts/categories/', (c) => {
  signedIn(c);
  return c.json(
    classCategories.filter(({ id }) => liveWorkouts.some(({ category }) => category?.id === id)),
  );
});
rest.get('/workouts/live-workouts/:id{\\d+}/', (c) => c.json(withMarks(c, asked(c))));

rest.get('/workouts/guide-challenges/workouts/:id{\\d+}/', (c) => c.json(withMarks(c, asked(c))));

// The digits pattern keeps this path from catching words such as "challenges" or "search".
rest.get('/workouts/:id{\\d+}/', (c) => c.json(withMarks(c, asked(c))));

/** A workout that ends in stretches of its own has no others. */
rest.get('/workouts/:id{\\d+}/stretch-routine/', (c) => {
  // A workout without exercises gives undefined here, and so is offered the routine too.
  const hasStretches = asked(c).exercises?.some(
    ({ workout_group }) => workout_group?.grouping_type === 'STRETCH_AND_RECOVER',
  );
  return c.json(hasStretches ? null : stretchRoutine);
});

/** What she did in its circuits, and what she noted of each of its exercises in any workout. */
rest.get('/workouts/:id{\\d+}/user_exercise_data/', (c) => {
  const { id, name, exercises } = asked(c);
  // A set, because an exercise can occur in several groups and its history should be sent once.
  const ids = new Set(exercises?.map(({ exercise }) => exercise.id));
  const { id: member } = signedIn(c);
  const { sessions, uploadedSets } = c.var.data;
  return c.json([
    ...uploadedSets
      .filter((upload) => upload.member === member && upload.workout === id)
      .map((upload) => ({ ...upload, sessionId: upload.created_at, workout: { id, name } })),
    ...[...ids].flatMap((exercise) =>
      historyOf(sessions, member, `exercise::${exercise}`).map((entry) => ({ ...entry, exercise })),
    ),
  ]);
});

// newBadges comes last so that it judges the data as the completion and the closed session leave
// it. The answer says whether there are new badges, not which.
rest.post('/workouts/:id{\\d+}/complete_workout/', (c) => {
  const { id } = asked(c);
  const { id: member } = signedIn(c);
  completeUnplanned(c.var.data, member, id);
  closeSession(c.var.data.sessions, member);
  const check_rewards = newBadges(c.var.data, member).length > 0;
  return c.json({ id, completed: true, check_rewards });
});

rest.post('/workouts/:id{\\d+}/restart_workout/', (c) => {
  const { id } = asked(c);
  const { id: member } = signedIn(c);
  // Copies the time or state in completed to restarted on each of her entries for this workout.
  // completed itself stays, so the earlier completion is not erased.
  for (const entry of c.var.data.planner) {
    if (entry.member === member && entry.workoutId === id) entry.restarted = entry.completed;
  }
  return c.json({ id, completed: false });
});

// Ids that no longer lead to a workout are dropped by the empty list. The rest keep the member's
// order, latest favourite first.
rest.get('/users/workouts/favourites/', (c) =>
  c.json(
    list(
      c,
      signedIn(c)
        .favourite_workouts.flatMap((id) => findWorkout(id) ?? [])
        .filter(matches(c.req.query('q') ?? '')),
    ),
  ),
);
rest.post('/workouts/:id{\\d+}/favourite/', (c) => {
  const { id } = asked(c);
  const member = signedIn(c);
  // Removing the id before putting it in front prevents duplicates: marking 9 in [5, 7, 9] gives
  // [9, 5, 7].
  member.favourite_workouts = [id, ...member.favourite_workouts.filter((other) => other !== id)];
  return c.json({ id, favourite: true });
});
rest.post('/workouts/:id{\\d+}/remove-favourite/', (c) => {
  const { id } = asked(c);
  const member = signedIn(c);
  member.favourite_workouts = member.favourite_workouts.filter((other) => other !== id);
  return c.json({ id, favourite: false });
});
