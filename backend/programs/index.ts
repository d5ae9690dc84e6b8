/*
 * Maps HTTP requests to the catalogue of programs and to the program that a member follows.
 * Planning itself happens in memberPrograms.ts, which changes the shared data; the handlers here
 * find the program, pass it on and show the result. Two helpers look up what is asked for and
 * throw a 404, so the handlers that use them need no check of their own.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { day, daysBetween, laterOf } from '../days';
import { type Env, type Feature, signedIn } from '../feature';
import { isCompleted } from '../planner/completion';
import { listed } from '../workouts/workout';
import { disclaimer } from './disclaimers';
import {
  chooseProgram,
  currentWeek,
  plannedOf,
  planRest,
  shiftProgram,
  shownProgram,
} from './memberPrograms';
import { programAfter } from './programAfter';
import { programs as all, findPhase, findProgram } from './programs';
import { LEVELS, TRIMESTERS } from './variants';

const rest = new Hono<Env>();
/** The programs, and where each member is in hers. */
export const programs: Feature = {
  rest,
  types: `
    type Program {
      id: Int!
      name: String!
      description: String!
      short_description: String!
      image: String!
      video_preview_url: String
      video_tutorial: String
      time_per_workout: Int!
      rest_day_image: String
      program_duration: Int!
      program_frequency: String!
      is_multiple_frequency: Boolean!
      difficulty_mapping: ProgramDifficulties!
      is_pre_natal: Boolean!
      is_post_natal: Boolean!
      trimester_mapping: ProgramTrimesters!
      trainer: Trainer!
      secondary_trainer: Trainer
    }
    type ProgramDifficulties {
      ${LEVELS.map((level) => `${level}: [String!]`).join('\n')}
    }
    type ProgramTrimesters {
      ${TRIMESTERS.map((trimester) => `${trimester}: [String!]`).join('\n')}
    }

    extend type Content {
      disclaimer(disclaimerType: String!): Disclaimer
    }
    type Disclaimer {
      disclaimerType: String!
      disclaimerTitle: String!
      disclaimerSubHeader: String!
      disclaimerParagraph: String!
    }
  `,
  resolvers: { Content: { disclaimer } },
};

function asked(c: Context<Env>) {
  // The result is not needed: the catalogue is the same for everyone, but still asks for a
  // sign-in.
  signedIn(c);
  const found = findProgram(Number(c.req.param('id')));
  if (!found) throw new HTTPException(404, { message: 'Not found.' });
  return found;
}

function programOf(c: Context<Env>) {
  const { id } = signedIn(c);
  const chosen = c.var.data.memberPrograms.find(({ member }) => member === id);
  // The planner test compares this text word for word.
  if (!chosen) throw new HTTPException(404, { message: 'User has no guide.' });
  return chosen;
}

rest.get('/workouts/guides/', (c) => {
  signedIn(c);
  return c.json(all.map(({ guide }) => guide));
});
rest.get('/workouts/guides/:id{\\d+}/', (c) => c.json(asked(c).guide));
rest.get('/workouts/guides/:id{\\d+}/phases/', (c) => c.json(asked(c).phases));

rest.get('/workouts/guides/:id{\\d+}/equipment/', (c) => {
  const { phases, daysOf } = asked(c);
  // Only the first phase counts. The slice also copes with a program that has no phases.
  const needed = phases.slice(0, 1).flatMap(daysOf);
  const items = needed.flatMap(({ equipment_needed }) => equipment_needed ?? []);
  // The map keeps one item for each key, so a mat that five workouts need is listed once, at its
  // first place.
  return c.json([...new Map(items.map((item) => [item.key, item])).values()]);
});

rest.get('/workouts/guides/:id{\\d+}/completed-workouts/', (c) => {
  const { phases, daysOf } = asked(c);
  const { id: member } = signedIn(c);
  // Asks by workout and member, without passing on which program the workout was done for.
  const done = phases.flatMap(daysOf).filter(({ id }) => isCompleted(c.var.data, member, id));
  return c.json({ completed_workouts_in_guide: done.map(({ id }) => id) });
});

rest.get('/workouts/phases/:id{\\d+}/workout-days', (c) => {
  signedIn(c);
  const phase = findPhase(Number(c.req.param('id')));
  if (!phase) return c.json({ detail: 'Not found.' }, 404);
  // The thousands of a phase id are the id of its program: a phase 13002 would belong to program
  // 13.
  return c.json(
    findProgram(Math.floor(phase.id / 1000))
      ?.daysOf(phase)
      .map(listed),
  );
});

rest.get('/users/guide/', (c) => c.json(shownProgram(c.var.data, programOf(c))));

rest.post('/users/guide/', async (c) => {
  const { id } = signedIn(c);
  // Takes the place of her former program. A choice that is not offered throws a 400 before
  // anything is changed.
  const chosen = chooseProgram(c.var.data, id, await c.req.json());
  return c.json(shownProgram(c.var.data, chosen), 201);
});

// The other weeks begin when the planned ones are over, or today when they already are.
rest.post('/users/guide/refresh-guide/', (c) => {
  const chosen = programOf(c);
  // The date holds for the first phase that is added; the ones after it follow on from there. When
  // all phases are planned already, nothing is added, so the call can be repeated.
  planRest(c.var.data, chosen, laterOf(day(), chosen.nextPhaseFrom));
  return c.json(shownProgram(c.var.data, chosen));
});

// A missed workout moves to a later day, and all that follow it move as far.
rest.post('/users/guide/reset-workouts-to-date/', async (c) => {
  const { reset_to_date, starting_user_workout } = await c.req.json();
  const chosen = programOf(c);
  // Only an unfinished entry of her own program can be the start of a move.
  const first = plannedOf(c.var.data, chosen).find(
    ({ id, completed }) => id === starting_user_workout && !completed,
  );
  if (!first) return c.json({ detail: 'Not found.' }, 404);

  // Moving a workout from the 3rd to the 5th shifts by 2 days, so one on the 7th goes to the 9th.
  // Completed ones stay, and the start of the next phase moves too.
  shiftProgram(c.var.data, chosen, first.date, daysBetween(first.date, reset_to_date));
  return c.json({ detail: 'Moved.' });
});

rest.get('/users/guide/next-guide/', (c) => {
  // Needs her present program, so a member without one gets the 404 of programOf.
  const { guide, phase } = programAfter(programOf(c));
  return c.json({
    value: `You did it. How about ${guide.name} next?`,
    next_guide: guide.name,
    next_guide_id: guide.id,
    next_difficulty: phase.difficulty,
    next_frequency: phase.workout_frequency,
    button_one_text: 'Choose another program',
    button_two_text: `Start ${guide.name}`,
  });
});

rest.get('/users/guide-tutorial-videos', (c) => {
  const { id } = signedIn(c);
  // Only watched videos are stored. A program missing from the answer has not been watched.
  const watched = c.var.data.tutorialsWatched.filter(({ member }) => member === id);
  return c.json(watched.map(({ guide }) => ({ guide, watched: true })));
});
rest.post('/users/guide-tutorial-videos', async (c) => {
  const { id: member } = signedIn(c);
  const { guide } = await c.req.json();
  c.var.data.tutorialsWatched.push({ member, guide });
  return c.json({ guide, watched: true }, 201);
});

// The week follows from the planner, so there is nothing to bring up to date.
rest.post('/users/update-guide-week-number', (c) => c.json({ week_number: weekOf(c) }));
rest.get('/users/workouts/next-workout/', (c) => c.json({ week_number: weekOf(c) }));

/**
 * Undefined for a member without a program, in which case week_number is missing from the JSON.
 * The routes above may use it because they call it only when a request comes in.
 */
const weekOf = (c: Context<Env>) => currentWeek(c.var.data, signedIn(c).id);
