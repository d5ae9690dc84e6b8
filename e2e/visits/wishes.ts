import { expect, type Page } from '@playwright/test';
import type { JournalEntry } from '../../backend/control/journal';
import type { Random } from '../../src/workout/sync/stories/random';
import { turnTo } from '../turnTo';
import { look } from './look';
import { back, follow, type Step, touch, type Visit, wait } from './steps';

/** What she has come for, and does to the end whatever comes between. */
export type Wish = {
  /** Where it begins. */
  link: string;
  /** The controls that lead on. */
  waysOn: RegExp;
  /** What helps where none is to be seen. */
  whenStuck: Step[];
  isDone: (page: Page) => Promise<boolean>;
  /** The request that tells the server of it. */
  isReport: (request: JournalEntry) => boolean;
};

const WORKOUTS = [2001, 2002, 2003, 2101, 2102, 2103, 2104, 2105, 2106, 2201, 2202, 2302, 2621];
const CLASSES = [2401, 2501];

const TRAININGS = [
  'NextWorkoutInThePlanner',
  ...WORKOUTS.map((id) => `WorkoutOverview/workout=~obj/workout-id=${id}`),
  ...CLASSES.map((id) => `OnDemandOverview/workout=~obj/workout-id=${id}`),
];

export const train = (random: Random): Wish => ({
  link: random.pick(TRAININGS),
  waysOn:
    /^(start|play|next(?! week| month)|view movements|skip|complete|confirm|continue|yes|ok|finish|return to workout|.*\d\d:\d\d$)/i,
  whenStuck: [wait, wait, wait, touch, back],
  isDone: (page) => page.getByTestId('workoutCompleteScreen').isVisible(),
  isReport: ({ path, body }) =>
    path.endsWith('/complete_workout/') ||
    (body as { completed?: true } | undefined)?.completed === true,
});

export const getProgram = (): Wish => ({
  link: 'Survey/explore=true',
  // Her first day reads "Monday" or "Monday 4th January", a workout to begin with "Day 2".
  // "Monday 4 January" stands in a calendar, which leads astray.
  waysOn:
    /^(sign up with email|create account|continue|ok|confirm|date of birth|not now|skip|yes|no$|most popular|view program|choose|join|set as|i agree|day \d|\w+day($| \d+(st|nd|rd|th)))/i,
  whenStuck: [touch, touch, touch, back],
  isDone: async (page) =>
    (await page.getByTestId('dashboardScreen').isVisible()) &&
    (await page.getByRole('button', { name: /^my program/i }).isVisible()),
  isReport: ({ method, path }) => method === 'POST' && path === '/users/guide/',
});

/** More steps than any wish takes. */
const LONGEST_WAY = 250;

/** Goes on until what she came for is done, and the server knows it. Gives what keeps her from it. */
export async function fulfil(
  visit: Visit,
  { link, waysOn, whenStuck, isDone, isReport }: Wish,
  way: string[],
) {
  const { page, random, backend } = visit;
  const isReported = async () =>
    (await backend.requests()).some(
      (request) => (request.status ?? 500) < 300 && isReport(request),
    );

  let stuck = 0;
  for (let step = 0; step < LONGEST_WAY; step++) {
    const seen = await look(page);
    if (await isDone(page)) {
      await expect.poll(isReported, 'the server knows what she has done').toBe(true);
      return [];
    }

    // Of all that is asked, only her year of birth can't be just anything.
    const isAskedForYear = await page.getByRole('radiogroup', { name: 'Year' }).isVisible();
    if (isAskedForYear) await turnTo(page, 'Year', 28, 'end');
    const ways = seen.controls.filter(({ name }) => waysOn.test(name));
    const fields = seen.controls.filter(({ kind }) => kind === 'type');
    if (ways.length > 0 && random.chance(0.9)) {
      stuck = 0;
      way.push(await touch(visit, { ...seen, controls: [...ways, ...fields] }));
    } else {
      stuck += 1;
      const isLost = stuck > 8 || (await page.getByTestId('dashboardScreen').isVisible());
      // Where the link leads she may have to choose something before a way on shows.
      if (isLost) stuck = 0;
      way.push(isLost ? await follow(visit, link) : await random.pick(whenStuck)(visit, seen));
    }
  }
  return [`never gets to the end of ${link}`];
}
