import type { Page } from '@playwright/test';
import { goHome } from './goHome';
import { look } from './look';
import type { Visit } from './steps';

/**
 * The ways from home to what she has done, by what she presses. Long lists are no places to compare: they draw only some of
 * their rows.
 */
const WAYS = {
  planner: [/^weekly planner/i],
  program: [/^my program/i],
  challenge: [/^my challenge/i],
  achievements: [/^view all$/i],
  stats: [/^view my stats/i, /^all$/i],
  photos: [/^progress photos/i],
  'meal plan': [/^nutrition/i, /^meal plan$/i],
  'shopping list': [/^nutrition/i, /^meal plan$/i, /^shopping list$/i],
  'recipe book': [/^nutrition/i, /^recipe book$/i],
  'own recipes': [/^nutrition/i, /^recipe book$/i, /^customised$/i],
  'favourite posts': [/^community/i, /^favourites$/i],
  settings: [/^profile$/i],
  profile: [/^profile$/i, /^edit profile$/i],
};

/** What the phone alone keeps of a member. */
const KEPT_WAYS = {
  water: [/^water tracker/i],
  'saved workouts': [/^profile$/i, /^saved workouts/i],
};

type Lines = Record<string, string[]>;

/**
 * What this phone shows as done, a new one shows too: it has nothing but what the server holds. `isNextMember` says that
 * another one had the phone before her.
 */
export async function compareWithServer(visit: Visit, isNextMember: boolean) {
  const { page, random } = visit;
  const ways = Object.entries({ ...WAYS, ...(isNextMember && KEPT_WAYS) });
  const some = ways.filter(() => random.chance(0.5));
  const here = await readPlaces(visit, some);
  await takeNewPhone(page);
  const there = await readPlaces(visit, some);
  return Object.keys(here)
    .filter((place) => there[place] && isSame(chosen(here[place]), chosen(there[place])))
    .flatMap((place) => [
      ...without(here[place], there[place]).map((line) => `${place}, only on her phone: ${line}`),
      ...without(there[place], here[place]).map((line) => `${place}, only on a new phone: ${line}`),
    ]);
}

/** The days and tabs that she looks at. Another week or list says nothing of the first. */
const chosen = (lines: string[] = []) =>
  lines.filter((line) => /\[(selected|pressed)\]/.test(line));
const isSame = (lines: string[], others: string[]) => lines.join() === others.join();

/** Stands on her stats until she chooses a picture, which stays on the phone. */
const COVER = /make every rep/i;

const without = (lines: string[] = [], others: string[] = []) =>
  lines.filter((line) => !others.includes(line) && !COVER.test(line));

/** The lines of each place that she finds, with what is ticked, chosen and filled in. */
async function readPlaces(visit: Visit, ways: [place: string, names: RegExp[]][]) {
  const { page } = visit;
  const lines: Lines = {};
  await page.getByTestId('dashboardScreen').waitFor();
  for (const [place, names] of ways) {
    await goHome(visit);
    if (!(await follow(page, names))) continue;
    lines[place] = (await readWhole(page)).split('\n').map(said);
  }
  return lines;
}

/** Rows below the edge of the screen come a moment later. */
async function readWhole(page: Page) {
  let before: string;
  let now = await page.locator('#root').ariaSnapshot();
  do {
    before = now;
    await page.waitForTimeout(1000);
    now = await page.locator('#root').ariaSnapshot();
  } while (now !== before);
  return now;
}

/** False where the way is not open: she may have no program, or a question lies over it. */
async function follow(page: Page, names: RegExp[]) {
  for (const name of names) {
    const next = page
      .getByRole('button', { name })
      .or(page.getByRole('tab', { name }))
      .or(page.getByRole('link', { name }))
      .filter({ visible: true })
      .first();
    const isOpen = await next.click({ timeout: 3000 }).then(
      () => true,
      () => false,
    );
    if (!isOpen) return false;
    await look(page);
  }
  return true;
}

/** A line without its role, which changes when its picture comes. */
const said = (line: string) => line.replace(/^ *- (text:|\w+)|[":]/g, '').trim();

/** It holds her credential, and nothing else. */
async function takeNewPhone(page: Page) {
  // The app writes what it knows as long as it runs.
  await page.goto('/favicon.ico');
  await page.evaluate(async () => {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith('secret.')) localStorage.removeItem(key);
    }
    for (const name of await caches.keys()) await caches.delete(name);
  });
  await page.goto('/');
}
