import type { Page } from '@playwright/test';
import type { Random } from '../../src/workout/sync/stories/random';
import type { BackendControl } from '../controlBackend';
import type { Control, Look } from './look';
import type { Wish } from './wishes';

export type Visit = {
  page: Page;
  backend: BackendControl;
  random: Random;
  isOffline: boolean;
  /** None for a stranger. */
  email?: string;
  /** What she came for; without it she looks around. */
  wish?: Wish;
  /** How often she has pressed what has a name. */
  pressed: Map<string, number>;
};

/** Does something, and says what. */
export type Step = (visit: Visit, seen: Look) => Promise<string>;

export const LINKS = [
  'Workouts',
  'Nutrition/index=1',
  'Community',
  'CommunityThreadDetail/item=~obj/item-id=16',
  'CommunityCreateThread',
  'Planner',
  'PersonalBests',
  'Achievements',
  'ViewAllFavourites',
  'CompetitionChallengeProgressScreen',
  'NutritionCreateRecipe',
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

/** What only one text can go into, or few. */
const FIELDS: [name: RegExp, text: string][] = [
  [/password/i, 'training1'],
  [/mail/i, 'ada@example.com'],
  [/first|last|user ?name/i, 'Ada'],
  [/^record weight/i, '12'],
];

/** What leads out of where she is. */
const LEAVING = /^(back|close|cancel|log out|workouts|nutrition|dashboard|community)\b/i;

/** What finishes something that she has begun. */
const FINISHING =
  /^(add|save|post|log|join|confirm|create|mark|set|choose|complete|continue|submit|yes|ok)\b/i;

/** She stays for a while, likes what she has not pressed yet, and gets things done. */
function shareOf({ pressed, wish }: Visit, { name, kind }: Control) {
  if (LEAVING.test(name)) return 0.1;
  if (wish && (kind === 'type' || wish.waysOn.test(name))) return 5;
  return (FINISHING.test(name) ? 5 : 1) / (1 + (pressed.get(name) ?? 0)) ** 2;
}

export const touch: Step = async (visit, { controls }) => {
  const { page, random, pressed } = visit;
  const control = random.pickByShare(controls.map((one) => [shareOf(visit, one), one] as const));
  if (!control) return 'finds nothing to press';
  pressed.set(control.name, (pressed.get(control.name) ?? 0) + 1);
  await page.mouse.click(control.x, control.y);
  if (control.kind === 'press') return `presses ${nameOf(control)}`;

  const [, text = random.pick(TEXTS)] = FIELDS.find(([name]) => name.test(control.name)) ?? [];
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

export const back: Step = async ({ page }) => {
  await page.keyboard.press('Escape');
  return 'goes back';
};

export async function follow(visit: Visit, link: string) {
  await reconnect(visit);
  await visit.page.goto(`/?link=${link}`);
  return `follows the link ${link}`;
}

const followLink: Step = (visit) => follow(visit, visit.random.pick(LINKS));

const restart: Step = async (visit) => {
  await reconnect(visit);
  await visit.page.goto('/');
  return 'starts the app again';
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
  const answer = random.pick([{ status: 500 }, { drop: true }, { lose: true }, { delayMs: 2000 }]);
  const times = random.pick([1, 3, 10]);
  await backend.answer('*', { ...answer, times });
  return `will get ${JSON.stringify(answer)} ${times} times`;
};

/** The app gets a new one, and she sees nothing of it. */
const outliveCredential: Step = async ({ backend }) => {
  await backend.expire('identity');
  return 'has a credential that has run out';
};

async function reconnect(visit: Visit) {
  visit.isOffline = false;
  await visit.page.context().setOffline(false);
}

/** Her phone sleeps through the longest one. */
export const wait: Step = async ({ page, backend, random }) => {
  const seconds = random.pick([5, 70, 900]);
  if (seconds < 900) await page.clock.runFor(seconds * 1000);
  else await page.clock.fastForward(seconds * 1000);
  const now = await page.evaluate((passed) => {
    for (const video of document.querySelectorAll('video')) video.currentTime += passed;
    return new Date().toISOString();
  }, seconds);
  await backend.setClock(now);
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
  [2, restart],
  [3, loseConnection],
  [6, getErrors],
  [1, outliveCredential],
];

export const nameOf = ({ name, x, y }: Control) =>
  `"${name}" at ${Math.round(x)}, ${Math.round(y)}`;
