import type { Page } from '@playwright/test';
import { openSession } from './openSession';

/** Twenty screens, by the tab from which they open. */
const SCREENS = {
  workouts: [
    /^Search/,
    /^Lower Body Power/,
    /^Cardio Party/,
    /^Two Circuits/,
    /^Five-Day Sweat/,
    /^Coria Arlen/,
  ],
  nutrition: [/^Recipe book/, /^Search/, /^Oat Pancakes/, /^Green Curry/],
  dashboard: [
    /^Water tracker/,
    /^Profile/,
    /^Weekly planner/i,
    /^View Progress/,
    /^My Program/,
    /^View my stats/,
    /^Progress Photos/,
  ],
  community: [/^Notifications/, /^New post/, /My knees fall inwards/],
};
const ROUNDS = 10;

/** In milliseconds. */
const SCREEN_IS_OPEN = 300;
const REQUESTS_END = 2000;

/** The machine code that a browser makes of what runs often would count as memory of the app. */
const NO_MACHINE_CODE = '--js-flags=--no-sparkplug --no-maglev --no-turbofan';

/** How many times the memory, nodes or listeners of twenty screens two hundred take, whichever has grown most. */
export async function measureGrowth(folder: string) {
  const { page, read, collectGarbage, close } = await openSession(folder, 'Dashboard', [
    NO_MACHINE_CODE,
  ]);
  const measure = async () => {
    await page.waitForTimeout(REQUESTS_END);
    // What the first collection lets go of can hold something else.
    for (let i = 0; i < 3; i++) await collectGarbage();
    return Promise.all(['JSHeapUsedSize', 'Nodes', 'JSEventListeners'].map(read));
  };
  try {
    await page.getByTestId('dashboardScreen').waitFor();
    await showScreens(page);
    const first = await measure();
    for (let round = 1; round < ROUNDS; round++) await showScreens(page);
    const last = await measure();
    return Math.max(...last.map((count, i) => count / (first[i] as number)));
  } finally {
    await close();
  }
}

async function showScreens(page: Page) {
  for (const [tab, names] of Object.entries(SCREENS)) {
    await page.getByTestId(`${tab}BottomNavBtn`).filter({ visible: true }).click();
    for (const name of names) {
      const way = page
        .getByRole('button', { name })
        .or(page.getByRole('link', { name }))
        .filter({ visible: true })
        .first();
      await way.click();
      await way.waitFor({ state: 'hidden' });
      await page.waitForTimeout(SCREEN_IS_OPEN);
      await page.keyboard.press('Escape');
    }
  }
}
