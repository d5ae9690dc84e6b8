import type { Page } from '@playwright/test';
import type { Random } from '../../src/workout/sync/stories/random';
import type { BackendControl } from '../controlBackend';
import type { Control, Look } from './look';

export type Visit = { page: Page; backend: BackendControl; random: Random; isOffline: boolean };

/** Does something, and says what. */
type Step = (visit: Visit, seen: Look) => Promise<string>;

const LINKS = [
  'Workouts',
  'Nutrition/index=1',
  'Community',
  'CommunityThreadDetail/item=~obj/item-id=16',
  'Planner',
  'PlanOverview',
  'ChooseProgram/guide=~obj/guide-id=11',
  'ExploreGuideChallenges/id=32',
  'ContentScreen/pageId=explore',
  'OnDemandOverview/workout=~obj/workout-id=2501',
  'WorkoutOverview/workout=~obj/workout-id=2001',
  'NextWorkoutInThePlanner',
  'Meal/meal=~obj/meal-id=gone',
  'MyProgressPhotos',
  'ShareStats/interval=Year',
  'Survey/explore=true',
  'NoSuchScreen',
];

const TEXTS = [
  '12',
  '0',
  '-3,5',
  'Ada',
  "O'Neill & <b>Söhne</b>",
  '🏋️‍♀️ 100 %',
  ' ',
  'oat '.repeat(40),
];

const touch: Step = async ({ page, random }, { controls }) => {
  const control = random.pick(controls);
  if (!control) return 'finds nothing to press';
  await page.mouse.click(control.x, control.y);
  if (control.kind === 'press') return `presses ${nameOf(control)}`;

  const text = /password/i.test(control.name)
    ? 'training1'
    : /mail/i.test(control.name)
      ? 'second@example.com'
      : random.pick(TEXTS);
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.insertText(text);
  if (random.chance(0.3)) await page.keyboard.press('Enter');
  return `types "${text}" into ${nameOf(control)}`;
};

const scroll: Step = async ({ page, random }) => {
  const [across, down] = random.pick([
    [0, 600],
    [0, 3000],
    [0, -600],
    [300, 0],
  ] as const);
  await page.mouse.move(195, random.pick([250, 420, 650]));
  await page.mouse.wheel(across, down);
  return `scrolls by ${across}, ${down}`;
};

const swipe: Step = async ({ page, random }) => {
  const [x, y] = random.pick([
    [0, 300],
    [0, -300],
    [150, 0],
    [-150, 0],
  ] as const);
  await page.mouse.move(195, 420);
  await page.mouse.down();
  await page.mouse.move(195 + x, 420 + y, { steps: 5 });
  await page.mouse.up();
  return `swipes by ${x}, ${y}`;
};

const back: Step = async ({ page }) => {
  await page.keyboard.press('Escape');
  return 'goes back';
};

const followLink: Step = async (visit) => {
  await reconnect(visit);
  const link = visit.random.pick(LINKS);
  await visit.page.goto(`/?link=${link}`);
  return `follows the link ${link}`;
};

const loseConnection: Step = async (visit) => {
  if (visit.isOffline) {
    await reconnect(visit);
    return 'has a connection again';
  }
  visit.isOffline = true;
  await visit.page.context().setOffline(true);
  return 'loses the connection';
};

const getErrors: Step = async ({ backend, random }) => {
  const answer = random.pick([{ status: 500 }, { drop: true }, { status: 404 }, { delayMs: 2000 }]);
  const times = random.pick([1, 3, 10]);
  await backend.answer('*', { ...answer, times });
  return `will get ${JSON.stringify(answer)} ${times} times`;
};

async function reconnect(visit: Visit) {
  visit.isOffline = false;
  await visit.page.context().setOffline(false);
}

const wait: Step = async ({ page, random }) => {
  const seconds = random.pick([5, 70, 900]);
  await page.clock.fastForward(seconds * 1000);
  return `waits ${seconds} seconds`;
};

/** The trouble is over. */
export async function recover(visit: Visit) {
  await visit.backend.forgetAnswers();
  await reconnect(visit);
}

export const steps: [share: number, Step][] = [
  [70, touch],
  [12, scroll],
  [4, swipe],
  [8, back],
  [4, wait],
  [3, followLink],
  [3, loseConnection],
  [3, getErrors],
];

export const nameOf = ({ name, x, y }: Control) =>
  `"${name}" at ${Math.round(x)}, ${Math.round(y)}`;
