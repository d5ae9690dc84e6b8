import type { Page } from '@playwright/test';
import { look } from './look';

/** The ways from home to what she has done, by what she presses. */
const WAYS = {
  planner: [/^weekly planner/i],
  program: [/^my program/i],
  'meal plan': [/^nutrition/i, /^meal plan$/i],
  'shopping list': [/^nutrition/i, /^meal plan$/i, /^shopping list$/i],
  'recipe book': [/^nutrition/i, /^recipe book$/i],
  profile: [/^profile$/i, /^edit profile$/i],
};

/** What this phone shows as done, a new one shows too: it has nothing but what the server holds. */
export async function compareWithServer(page: Page) {
  const here = await readPlaces(page);
  await takeNewPhone(page);
  const there = await readPlaces(page);
  return Object.keys(here)
    .filter((place) => there[place])
    .flatMap((place) => [
      ...without(here[place], there[place]).map((line) => `${place}, only on her phone: ${line}`),
      ...without(there[place], here[place]).map((line) => `${place}, only on a new phone: ${line}`),
    ]);
}

const without = (lines: string[] = [], others: string[] = []) =>
  lines.filter((line) => !others.includes(line));

/** The lines of each place that she finds, with what is ticked, chosen and filled in. */
async function readPlaces(page: Page) {
  const home = page.getByRole('tab', { name: /^dashboard/i });
  const lines: Record<string, string[]> = {};
  await home.waitFor();
  for (const [place, way] of Object.entries(WAYS)) {
    if (!(await home.isVisible())) await page.keyboard.press('Escape');
    await home.click();
    await look(page);
    if (!(await follow(page, way))) continue;
    lines[place] = (await page.locator('#root').ariaSnapshot()).split('\n').map(said);
  }
  return lines;
}

/** False where the way is not open: she may have no program, or something else open in a tab. */
async function follow(page: Page, way: RegExp[]) {
  for (const name of way) {
    const next = page
      .getByRole('button', { name })
      .or(page.getByRole('tab', { name }))
      .or(page.getByRole('link', { name }))
      .first();
    if (!(await next.isVisible()) || (await next.isDisabled())) return false;
    await next.click();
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
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith('secret.')) localStorage.removeItem(key);
    }
  });
  await page.goto('/');
}
