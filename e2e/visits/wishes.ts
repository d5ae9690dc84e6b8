import type { Page } from '@playwright/test';
import type { JournalEntry } from '../../backend/control/journal';
import type { Random } from '../../src/workout/sync/stories/random';
import { turnTo } from '../turnTo';
import { look } from './look';
import { back, follow, touch, type Visit, wait } from './steps';

/** What she has come for, and does to the end whatever comes between. */
export type Wish = {
  /** Where it begins. */
  link: string;
  /** The controls that lead on. */
  waysOn: RegExp;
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
    /^(start|next(?! week| month)|skip|complete|confirm|continue|yes|ok|finish|done|resume|return to workout)\b/i,
  isDone: (page) => page.getByTestId('workoutCompleteScreen').isVisible(),
  isReport: ({ path, body }) =>
    path.endsWith('/complete_workout/') ||
    (body as { completed?: true } | undefined)?.completed === true,
});

export const getProgram = (): Wish => ({
  link: 'Survey/explore=true',
  waysOn:
    /^(sign up with email|create account|continue|ok|confirm|date of birth|not now|skip|yes|no$|most popular|view program|choose|join|set as|i agree|day \d|\w+day)/i,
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
  { link, waysOn, isDone, isReport }: Wish,
  way: string[],
) {
  const { page, random, backend } = visit;
  const begin = () => follow(visit, link);
  const isReported = async () =>
    (await backend.requests()).some(
      (request) => (request.status ?? 500) < 300 && isReport(request),
    );

  for (let step = 0; step < LONGEST_WAY; step++) {
    const seen = await look(page);
    if (await isDone(page)) {
      for (let attempt = 0; attempt < 30; attempt++) {
        if (await isReported()) return [];
        await page.waitForTimeout(1000);
      }
      return ['the server knows nothing of what she has done'];
    }
    const isBorn = page.getByRole('radiogroup', { name: 'Year' });
    if (await isBorn.isVisible()) await turnTo(page, 'Year', 28, 'end');
    const ways = seen.controls.filter(({ name }) => waysOn.test(name));
    const fields = seen.controls.filter(({ kind }) => kind === 'type');
    if (ways.length > 0 && random.chance(0.9)) {
      way.push(await touch(visit, { ...seen, controls: [...ways, ...fields] }));
    } else {
      const isHome = await page.getByTestId('dashboardScreen').isVisible();
      way.push(await (isHome ? begin : random.pick([touch, touch, wait, back]))(visit, seen));
    }
  }
  return [`never gets to the end of ${link}`];
}
