/*
 * Answers for what a member has reached: GraphQL resolvers for events and personal bests, and REST
 * routes for her photo diary. The member is taken from the sign-in, not from an argument, and
 * lookups are limited to her own entries. Changes go straight into the shared data of the app.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';
import { type Env, type Feature, signedIn } from '../feature';
import { keepPicture } from '../uploads/keepPicture';
import { eventCounts, eventsIn, type Period } from './events';
import { enabledExercises, shownBest } from './personalBests';
import { shownItem, written } from './progressItems';
import { profileTypes } from './schema';

const rest = new Hono<Env>();

/**
 * The schema also accepts a userId, which is left out here because the resolvers do not use it.
 */
type AskedEvents = { periods: Period[]; types: string[] };
type AskedBest = {
  personalBest: { exerciseId: string; value?: number; reps?: number; unit: string };
};

/** What a member has reached: photos, counts and personal bests. */
export const profile: Feature = {
  rest,
  types: profileTypes,
  resolvers: {
    Settings: { personalBests: () => ({ enabledExercises }) },
    Events: {
      eventCountsByTypeAndPeriod: (asked: AskedEvents, c) =>
        eventCounts(c.var.data, signedIn(c).id, asked),
      eventsByTypeAndPeriod: (asked: AskedEvents, c) => eventsIn(c.var.data, signedIn(c).id, asked),
      currentPersonalBestsForEnabledExercises: (_asked: never, c) => {
        const { id } = signedIn(c);
        return c.var.data.personalBests.filter(({ member }) => member === id).map(shownBest);
      },
      upsertPersonalBest,
      deletePersonalBest,
    },
  },
};

/** A new one takes the place of the last of the same exercise. */
function upsertPersonalBest({ personalBest }: AskedBest, c: Context<Env>) {
  const { id: member } = signedIn(c);
  // The id comes as text. Text that is no number becomes NaN, which equals no exercise and is
  // refused below.
  const exercise = Number(personalBest.exerciseId);
  const { value: weight, reps, unit } = personalBest;
  // Zero is refused like a missing value. An exercise outside the enabled ones is refused because
  // shownBest could not find its name, which the schema requires.
  if (!weight || !reps || !enabledExercises.some(({ exerciseId }) => exerciseId === exercise)) {
    return null;
  }
  // Comes after the checks, so refused input leaves the former best in place.
  deletePersonalBest(personalBest, c);
  const best = { member, exercise, weight, reps, unit, at: new Date(timeNow()).toISOString() };
  c.var.data.personalBests.push(best);
  return shownBest(best);
}

function deletePersonalBest({ exerciseId }: { exerciseId: string }, c: Context<Env>) {
  const { id } = signedIn(c);
  const { data } = c.var;
  const kept = data.personalBests.filter(
    ({ member, exercise }) => member !== id || exercise !== Number(exerciseId),
  );
  // Has to be compared before the list is replaced, or both lengths would be the same.
  const isFound = kept.length < data.personalBests.length;
  data.personalBests = kept;
  return isFound;
}

const ITEMS = '/users/progress-items/';
/**
 * Matches digits only, so other paths do not reach these handlers.
 */
const ITEM = `${ITEMS}:id{\\d+}/`;

const itemsOf = (c: Context<Env>) => {
  const { id } = signedIn(c);
  return c.var.data.progressItems.filter(({ member }) => member === id);
};

/**
 * Searches her own entries only, so the id of another member's entry gives the same 404 as an
 * unknown one.
 */
function asked(c: Context<Env>) {
  const found = itemsOf(c).find(({ id }) => String(id) === c.req.param('id'));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

rest.get(ITEMS, (c) => c.json(itemsOf(c).map(shownItem)));

rest.post(ITEMS, async (c) => {
  const { id: member } = signedIn(c);
  const { progressItems } = c.var.data;
  // The new id is one above the highest of all members; the 0 gives the first entry id 1 when the
  // list is empty. The photo follows in a PATCH.
  const item = {
    ...written(await c.req.json()),
    id: Math.max(0, ...progressItems.map(({ id }) => id)) + 1,
    member,
    photo: null,
  };
  progressItems.push(item);
  return c.json(shownItem(item), 201);
});

rest.put(ITEM, async (c) => {
  const item = asked(c);
  // written throws before anything is assigned, so a refused body changes nothing. Id, member and
  // photo stay as they were.
  return c.json(shownItem(Object.assign(item, written(await c.req.json()))));
});

rest.patch(ITEM, async (c) => {
  const item = asked(c);
  const { photo } = await c.req.parseBody();
  // A form field that holds plain text is not a File, and a missing one is undefined.
  if (!(photo instanceof File)) throw new HTTPException(400, { message: 'There is no picture.' });
  item.photo = keepPicture(c.var.data.uploads, photo);
  return c.json(shownItem(item));
});

rest.delete(ITEM, (c) => {
  const item = asked(c);
  c.var.data.progressItems = c.var.data.progressItems.filter((one) => one !== item);
  return c.body(null, 204);
});
