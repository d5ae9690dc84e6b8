/*
 * Goes through whole workouts with the clock of the page in the test's hands, so minutes of
 * training take moments. Training.open() lets time run while the page loads and stops it at the
 * first countdown; from then on pass(), wait() and press() move it. A test that loads a page after
 * that has to resume the clock first. Requests to the backend do not follow this clock, so they
 * are polled in real time, and savedSets() reads the progress out of the last saved session.
 */
import type { Page } from '@playwright/test';
import type { BackendControl } from './controlBackend';
import { expect, test, today } from './fixtures';

test.beforeEach(({ signIn }) => signIn());

const MEMBER = 'member@example.com';

/** A member in front of the player. Its time passes only when a journey says so. */
class Training {
  constructor(readonly page: Page) {}

  /**
   * As an arrow function in a field it keeps its this, so a test can take it out of the object and
   * call it alone.
   */
  at = (id: string) => this.page.getByTestId(id);
  /**
   * Keeps a search inside the player, since the overview behind it can show the same names.
   */
  get player() {
    return this.at('workoutInProgress');
  }
  /**
   * The whole name has to fit, in capitals or not, so Back does not find a longer name that begins
   * with it. The name becomes part of a regular expression and must not hold characters with a
   * meaning there.
   */
  button = (name: string) =>
    this.player.getByRole('button', { name: new RegExp(`^${name}$`, 'i') }).first();
  /** The card in the middle. */
  exercise = (name: string) => this.player.getByRole('heading', { name });

  set = (name: string) => this.player.getByRole('img', { name });

  /**
   * Fires the timers one after another as they fall due, so a countdown ticks through its seconds
   * and animations draw their frames. The leap in wait() fires a due timer once at most, which is
   * quicker but skips what lies between.
   */
  pass = (seconds: number) => this.page.clock.runFor(seconds * 1000);

  /** The same for a long time, in which nothing is drawn. */
  wait = (seconds: number) => this.page.clock.fastForward(seconds * 1000);

  /** Presses something, and lets the deck settle. */
  async press(id: string) {
    // With the clock stopped, a click alone would leave the cards in the middle of their movement;
    // the second after it brings them to rest.
    await this.at(id).click();
    await this.pass(1);
  }

  /** Opens the workout behind a link, up to its first countdown. */
  async open(link: string) {
    // An earlier open() may have stopped the clock, and a page whose timers stand still might not
    // finish loading.
    await this.page.clock.resume();
    await this.page.goto(`/?link=${link}`);
    await this.at('startWorkoutBtn').click();
    await expect(this.at('initialCountDown')).toBeVisible();
    await this.stopTime();
  }

  /** Whatever was to come within a second has come then. */
  async stopTime() {
    // The clock can be stopped just at a moment that has not gone by yet. Time runs on while the
    // answer of Date.now() travels back, so the second on top keeps the goal ahead.
    await this.page.clock.pauseAt((await this.page.evaluate(() => Date.now())) + 1000);
  }

  /** Goes on from an exercise of the overview. */
  async openExercise(name: string) {
    // Escape leaves the player for the overview, and the second lets it go before the link is
    // pressed. The same exercise can be in the list more than once; the first is taken.
    await this.page.keyboard.press('Escape');
    await this.pass(1);
    await this.at('workoutOverviewGroupList').getByRole('link', { name }).first().click();
    await this.pass(1);
  }
}

/** How many sets of each exercise the server has been told of, last. */
async function savedSets(backend: BackendControl) {
  const saved = (await backend.requests({ operation: 'updateSession' })).at(-1)?.body as
    | { variables: { sessionData: string } }
    | undefined;
  // The session is a JSON text inside the request, sorted by group and then by exercise. Before
  // the first save the empty object gives undefined, which callers have to expect.
  const { activeSetIndexMap } = JSON.parse(saved?.variables.sessionData ?? '{}');
  return activeSetIndexMap as Record<string, Record<string, number>> | undefined;
}

test('a planned workout from start to end', async ({ page, backend }) => {
  const planned = await backend.asMember(MEMBER, 'GET', '/users/workouts/');
  const { id } = planned.find(
    ({ workout, completed }: { workout: { name: string }; completed: boolean }) =>
      !completed && workout.name.includes('Lower Body'),
  );
  await backend.asMember(MEMBER, 'PATCH', `/users/workouts/${id}/`, {
    date: today,
    order: 0,
  });
  // Marks where the preparation ends. The test has sent a PATCH of its own, and that must not be
  // taken for a report of the player.
  const prepared = (await backend.requests()).length;

  const she = new Training(page);
  await she.open('NextWorkoutInThePlanner');
  await expect(she.player.getByText('Good luck')).toBeVisible();
  await expect(she.button('Back')).toBeVisible();
  await expect(she.button('Skip Warm Up')).toBeVisible();
  await she.press('initialCountDown');
  await she.openExercise('Goblet squat');

  await she.press('nextExerciseBtn');
  await expect(she.at('restCard45')).toBeVisible();
  await expect(she.button('Skip Rest')).toBeVisible();
  // One finished set makes the single number in the group 1. The key of the exercise does not
  // matter here, so just the values are compared.
  await expect
    .poll(async () => Object.values((await savedSets(backend))?.WORKOUT ?? {}))
    .toEqual([1]);
  // The full length of the rest. At 00:00 the card stays and its button turns from Skip Rest into
  // Next Set, so the member goes on when she is ready.
  await she.pass(45);
  await expect(she.at('restCard45').getByText('00:00')).toBeVisible();
  await expect(she.button('Next Set')).toBeVisible();

  const complete = she.button('Complete Workout');
  // Goes on through sets and rests, however many there are, until the last card offers the end.
  while (!(await complete.isVisible())) {
    const isResting = await she.at('skipRestBtn').isVisible();
    await she.press(isResting ? 'skipRestBtn' : 'nextExerciseBtn');
  }
  await complete.click();
  await expect(she.at('workoutCompleteScreen')).toBeVisible();

  const asked = async () => (await backend.requests()).slice(prepared);
  const reports = async () => (await asked()).filter(({ method }) => method === 'PATCH');
  // Exactly one report may arrive: a second would mark the workout as completed twice.
  await expect.poll(reports).toHaveLength(1);
  expect(await reports()).toMatchObject([{ body: { completion_type: 'workout_complete' } }]);
  await expect.poll(() => backend.requests({ operation: 'quitSession' })).toHaveLength(1);
});

test('the second tap of a double one does not press what has just come', async ({ page }) => {
  const she = new Training(page);
  await page.goto('/?link=NextWorkoutInThePlanner');
  const begin = she.at('startWorkoutBtn');
  // Both ends of the button are tried, because different buttons of the countdown can come to lie
  // under them.
  for (const side of ['left', 'right']) {
    await begin.waitFor();
    // What came before takes no press for a moment either.
    await she.stopTime();
    const { x, y, width, height } = (await begin.boundingBox()) as DOMRect;
    // 20 pixels inside the edge, at half the height. With x at 16 and a width of 358 that would be
    // 36 on the left and 354 on the right.
    const place = [side === 'left' ? x + 20 : x + width - 20, y + height / 2] as const;
    await page.touchscreen.tap(...place);
    await expect(she.at('initialCountDown')).toBeVisible();
    // Falls on the same spot without any time in between. A tap by coordinates does not wait for a
    // button to be ready, as a click on a locator would.
    await page.touchscreen.tap(...place);
    // Half a second for a wrong press to show. Had the tap gone through to Skip Warm Up or Back,
    // the button checked next would be gone.
    await she.pass(0.5);
    await expect(she.button('Skip Warm Up')).toBeVisible();
    // Back to the overview with time running, so the other side starts from the same place.
    await page.clock.resume();
    await page.keyboard.press('Escape');
  }
});

test('supersets, sides, and the way back', async ({ page }) => {
  const she = new Training(page);
  await she.open('WorkoutOverview/workout=~obj/workout-id=2001');
  await she.press('initialCountDown');
  await expect(she.exercise('Easy jog')).toBeVisible();
  await expect(she.at('prevExerciseBtn')).toBeDisabled();

  await she.openExercise('Bird dog');
  await expect(she.player.getByText('First Side').first()).toBeVisible();
  // An exercise with two sides takes two presses: the first one changes the side, the second one
  // the exercise.
  await she.press('nextExerciseBtn');
  await expect(she.exercise('Bird dog')).toBeVisible();
  await expect(she.player.getByText('Second Side').first()).toBeVisible();
  await she.press('nextExerciseBtn');
  await expect(she.exercise('Bodyweight squat')).toBeVisible();

  await she.openExercise('Romanian deadlift');
  const seen: (string | null)[] = [];
  // Notes what is on the card and names the button that leads on, so that looking and pressing
  // stay in step.
  const look = async () => {
    const isResting = await she.at('skipRestBtn').isVisible();
    seen.push(isResting ? 'rest' : await she.player.getByRole('heading').first().textContent());
    return isResting ? 'skipRestBtn' : 'nextExerciseBtn';
  };
  // Four looks with a press and a fifth without one give five entries: both exercises, a rest, and
  // both again. The rest comes after the pair and not between its halves.
  for (let step = 0; step < 4; step++) await she.press(await look());
  await look();
  expect(seen).toEqual([
    'Romanian deadlift',
    'Reverse lunge',
    'rest',
    'Romanian deadlift',
    'Reverse lunge',
  ]);

  // From the second exercise of round two the way back leads to the first one of the same round,
  // hence set 2 and not 1.
  await she.press('prevExerciseBtn');
  await expect(she.exercise('Romanian deadlift')).toBeVisible();
  await expect(she.set('Set 2 of 3')).toBeVisible();
});

test('a pause keeps the time, and rests can be switched off', async ({ page }) => {
  const she = new Training(page);
  await she.open('WorkoutOverview/workout=~obj/workout-id=2002');
  await she.press('initialCountDown');
  await expect(she.exercise('Jumping jack')).toBeVisible();
  const left = (time: string) => expect(she.player.getByText(time)).toBeVisible();
  // Goes second by second and stops as soon as the time is shown, so the checks below can name
  // exact times.
  while (!(await she.player.getByText('00:17').isVisible())) await she.pass(1);
  await she.press('playPauseBtn');
  await expect(she.player.getByText('PAUSED')).toBeVisible();
  // These words are a test id here. The question is then turned down with Escape, and the warm-up
  // has to be where it was.
  await she.press('Skip Warm Up');
  await expect(page.getByText('Are you sure you wish to skip?')).toBeVisible();
  await page.keyboard.press('Escape');
  // Two minutes in the pause must not take a second off the 17.
  await she.wait(120);
  await left('00:17');

  const restTimer = page.getByRole('switch', { name: 'Rest Timer' });
  await restTimer.click();
  await she.at('backToWipBtn').click();
  await left('00:17');
  // Two seconds after the pause 15 are left, which shows that the time goes on from where it
  // stopped.
  await she.pass(2);
  await left('00:15');

  await she.openExercise('Shoulder press');
  // With rests switched off, one press leads straight from set 1 to set 2.
  await she.press('nextExerciseBtn');
  await expect(she.set('Set 2 of 3')).toBeVisible();

  // Loading the page anew empties its memory, so the set and the switch must come from what was
  // stored.
  await page.clock.resume();
  await page.goto('/');
  const { at } = she;
  await page.getByText('Resume Workout?').waitFor();
  await at('yesBtn').click();
  // One press leads to set 3, so the workout was resumed at set 2, and still without rests.
  await at('nextExerciseBtn').click();
  await expect(she.set('Set 3 of 3')).toBeVisible();
  await at('playPauseBtn').click();
  await expect(restTimer).not.toBeChecked();

  await page.goto('/');
  // The workout is given up here, then she logs out and in again. A workout begun after that has
  // its rests back.
  await at('noBtn').click();
  await at('profileBtn').click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Yes, log me out' }).click();
  await at('landingLoginBtn').click();
  await at('loginEmailInput').fill(MEMBER);
  await at('loginPWInput').fill('training1');
  await at('loginBtn').click();
  await expect(at('dashboardScreen')).toBeVisible();
  await she.open('WorkoutOverview/workout=~obj/workout-id=2002');
  await she.press('initialCountDown');
  await at('playPauseBtn').click();
  await expect(restTimer).toBeChecked();
});

// After no, the link goes on to its own workout. After yes, the player returns to the one she
// left, which begins with Jumping jack.
for (const [answer, comes] of [
  ['no', 'Lower Body Power'],
  ['yes', 'Jumping jack'],
] as const) {
  test(`a link waits while she is asked about a workout that was left: ${answer}`, async ({
    page,
    backend,
  }) => {
    const she = new Training(page);
    await she.open('WorkoutOverview/workout=~obj/workout-id=2002');
    await she.press('initialCountDown');
    // Without a saved session there would be nothing to resume, and the question would not come.
    await expect.poll(() => backend.requests({ operation: 'updateSession' })).not.toHaveLength(0);
    await page.clock.resume();
    await page.goto('/?link=WorkoutOverview/workout=~obj/workout-id=2001');
    await page.getByText('Resume Workout?').waitFor();
    await expect(she.at('workoutOverviewScreen')).toBeHidden();
    await she.at(`${answer}Btn`).click();
    await expect(page.getByRole('heading', { name: comes }).first()).toBeVisible();
    // Real time for a second overview to turn up late. There must be one in the page, whichever
    // answer she gave.
    await page.waitForTimeout(500);
    await expect(she.at('workoutOverviewScreen')).toHaveCount(1);
  });
}

test('two circuits, and the rounds that she did of them', async ({ page, backend }) => {
  const she = new Training(page);
  await she.open('WorkoutOverview/workout=~obj/workout-id=2101');
  await she.button('Skip Warm Up').click();
  await she.press('startCircuitGroupBtn');
  const confirm = she.at('confirmRoundsBtn');

  const doCircuit = async (name: string, steps: number, rounds: string) => {
    await she.pass(8);
    for (let step = 0; step < steps; step++) await she.press('nextExerciseBtn');
    // Leaps over the seven minutes of the circuit; the single second after it lets the end be
    // drawn.
    await she.wait(7 * 60);
    await she.pass(1);
    await expect(she.player.getByText('Great Work!')).toBeVisible();
    await expect(she.player.getByText(`${name} Complete!`)).toBeVisible();
    await she.pass(4);
    // An empty box must not be confirmed, so the button is locked until a number is there.
    await she.at('roundsCompletedInput').fill('');
    await expect(confirm).toBeDisabled();
    await she.at('roundsCompletedInput').fill(rounds);
    await she.press('confirmRoundsBtn');
  };
  await doCircuit('Circuit 1', 4, '2');
  await she.button('Skip Rest').click();
  await she.pass(1);
  await doCircuit('Circuit 2', 2, '3');

  await she.press('skipOptionalGroupBtn');
  await expect(page.getByText('Workout Smashed')).toBeVisible();
  // The two numbers typed in are added: 2 and 3 make 5 rounds.
  await expect(page.getByText('2 circuits - 5 rounds!')).toBeVisible();
  const logged = async () =>
    (await backend.requests()).flatMap(({ path, body }) =>
      path.endsWith('/user-data/') ? [(body as { sets: unknown[] }).sets.length] : [],
    );
  // Four presses in the first circuit and two in the second make six sets, sent in five requests,
  // one of which holds two. They are sorted because their order does not matter.
  await expect.poll(async () => (await logged()).sort()).toEqual([1, 1, 1, 1, 2]);
});

test('the heaviest five reps that she can do', async ({ page, backend }) => {
  const she = new Training(page);
  await she.open('WorkoutOverview/workout=~obj/workout-id=2202');
  await she.press('initialCountDown');
  await she.openExercise('Barbell back squat');
  const card = she.at('benchmarkRepsCard');
  const weight = she.at('benchmarkWeightInput');
  for (const [set, kilograms] of [
    ['12 Reps', '40'],
    ['8 Reps', '50'],
    ['5 Reps', '60'],
  ] as const) {
    await she.press('nextExerciseBtn');
    await expect(card.getByText(set)).toBeVisible();
    await weight.fill(kilograms);
    // The last weight is left unconfirmed, so that the card can still be looked at while its box
    // is open.
    if (set === '5 Reps') break;
    await she.press('confirmBenchmarkRepsBtn');
    await she.press('skipRestBtn');
  }
  await expect(card.getByText('69')).toBeVisible();
  await weight.press('End');
  // Two noughts after 60 would make 6000. The box takes three digits, so it stays at 600.
  await weight.pressSequentially('00');
  await expect(weight).toHaveValue('600');

  await weight.fill('60');
  await she.press('confirmBenchmarkRepsBtn');
  // One request for each of the three sets; the third has to carry the 60 kilograms put back
  // above.
  await expect.poll(() => backend.requests({ operation: 'setExerciseData' })).toHaveLength(3);
  expect((await backend.requests({ operation: 'setExerciseData' }))[2]?.body).toMatchObject({
    variables: { notes: '5 RM', sets: [{ weight: 60, reps: 5, unit: 'KG' }] },
  });
});

for (const isCounted of [true, false]) {
  test(`she quits, and the workout ${isCounted ? 'counts' : 'is forgotten'}`, async ({
    page,
    backend,
  }) => {
    const she = new Training(page);
    await she.open('NextWorkoutInThePlanner');
    await she.press('initialCountDown');
    await she.press('playPauseBtn');
    await she.button('End Workout').click();
    await she.pass(1);
    await expect(page.getByText("Don't Quit Now!")).toBeVisible();
    // The exact name keeps longer ones that contain the word out of the search.
    await page.getByRole('button', { name: 'Quit', exact: true }).click();
    await she.pass(1);

    await expect(she.player.getByText('Why did you quit?')).toBeVisible();
    await expect(she.at('confirmQuitWorkout')).toBeDisabled();
    // The confirm button is locked until she has given a reason.
    await she.at('Too Easy').click();
    if (isCounted) await she.at('markWorkoutCompleteOption').click();
    await she.at('confirmQuitWorkout').click();
    await she.pass(1);

    await expect(she.player).toBeHidden();
    // Comes before the look at the reports: with the session known to be over, an empty list means
    // that the workout was not reported, and not that the test looked too early. The list must
    // also have the expected length.
    await expect.poll(() => backend.requests({ operation: 'quitSession' })).not.toHaveLength(0);
    const reports = await backend.requests({ method: 'PATCH' });
    expect(reports.map(({ body }) => body)).toMatchObject(
      isCounted ? [{ completion_type: 'on_quit' }] : [],
    );
  });
}
