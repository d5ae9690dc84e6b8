import { Random } from '../src/workout/sync/stories/random';
import { expect, test } from './fixtures';
import { takeVisit } from './visits/takeVisit';
import { MOMENTS, VISITORS, type Visitor } from './visits/visitors';

const count = Number(process.env.VISITS ?? 3);
// A member without a program, one who looks around, and one who trains.
const firstSeed = Number(process.env.SEED ?? 14);

/** What a browser says of the trouble that she has. */
const TROUBLE = /Failed to load resource|Loading module|ERR_/;

for (let seed = firstSeed; seed < firstSeed + count; seed++) {
  test(`seed ${seed}: whatever she does, the app goes on`, async ({
    page,
    context,
    backend,
    signIn,
    expectError,
  }) => {
    test.setTimeout(1_200_000);
    expectError(/./);
    const faults: string[] = [];
    context.on('weberror', (event) => faults.push(event.error().stack ?? String(event.error())));
    context.on('console', (message) => {
      if (message.type() === 'error' && !TROUBLE.test(message.text())) faults.push(message.text());
    });
    // What opens outside the app is no part of it.
    context.on('page', (other) => other.close());
    page.on('filechooser', (chooser) => chooser.setFiles('src/images/meal.jpg'));

    const random = new Random(seed);
    const { she, email, profile, wish } = random.pickByShare(VISITORS) as Visitor;
    const now = random.pick(MOMENTS);
    await backend.reset(now);
    await page.clock.install({ time: now });
    page.setDefaultTimeout(30_000);
    if (email) {
      if (profile) await backend.changeMember(email, profile);
      await signIn(email);
    }
    await page.goto('/');
    const visit = {
      page,
      backend,
      random,
      email,
      wish: wish?.(random),
      isOffline: false,
      pressed: new Map(),
    };
    const way = await takeVisit(visit, faults);
    const story = [`seed ${seed}: ${she}, ${now}`, ...way].join('\n');
    if (process.env.STORIES) console.log(story);
    expect(faults, story).toEqual([]);
  });
}
