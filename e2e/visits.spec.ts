import { Random } from '../src/workout/sync/stories/random';
import { expect, test } from './fixtures';
import { takeVisit } from './visits/takeVisit';

const count = Number(process.env.VISITS ?? 3);
// A stranger, a new member, and one in the middle of her program.
const firstSeed = Number(process.env.SEED ?? 4);

/** On any other day she would see other things, and go other ways. */
const MORNING = '2027-03-03T09:00';

const MEMBERS = [
  'member@example.com',
  'member@example.com',
  'member@example.com',
  'second@example.com',
  undefined,
];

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
    expectError(/./);
    const faults: string[] = [];
    context.on('weberror', (event) => faults.push(event.error().stack ?? String(event.error())));
    context.on('console', (message) => {
      if (message.type() === 'error' && !TROUBLE.test(message.text())) faults.push(message.text());
    });
    // What opens outside the app is no part of it.
    context.on('page', (other) => other.close());
    page.on('filechooser', (chooser) => chooser.setFiles('src/images/meal.jpg'));

    await backend.reset(MORNING);
    await page.clock.install({ time: MORNING });
    page.setDefaultTimeout(30_000);
    const random = new Random(seed);
    const email = random.pick(MEMBERS);
    if (email) await signIn(email);
    await page.goto('/');
    const way = await takeVisit({ page, backend, random, isOffline: false }, faults);
    const story = [`seed ${seed}, ${email ?? 'a stranger'}`, ...way].join('\n');
    expect(faults, story).toEqual([]);
  });
}
