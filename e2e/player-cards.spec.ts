/*
 * Plays workouts in the browser through their cards: sets are logged, exercises swapped, cards
 * dragged, and a planned workout brought to its end. Each test cuts its workout down with only()
 * before the page is opened, because the page must get the shortened answer when it asks for the
 * workout. The journey then goes through a link and startWorkoutBtn to the countdown. What has
 * reached the server is read from backend.requests() by polling, since a request may arrive a
 * little after the press that sent it.
 */
import type { Page } from '@playwright/test';
import { findWorkout } from '../backend/workouts/findWorkout';
import type { WorkoutExercise } from '../src/workout/types';
import type { BackendControl } from './controlBackend';
import { expect, test, today } from './fixtures';

// The promise is handed back, so the runner waits for the sign-in before the test begins.
test.beforeEach(({ signIn }) => signIn());

/** Leaves of a workout only the exercises that matter. */
function only(backend: BackendControl, id: number, isWanted: (slot: WorkoutExercise) => boolean) {
  // The rest of the workout is kept as findWorkout() has it, and just the list of exercises is
  // replaced.
  const workout = findWorkout(id);
  const exercises = workout?.exercises?.filter(isWanted);
  return backend.answer(`/workouts/${id}/`, { body: { ...workout, exercises } });
}
/**
 * Called with a name, it gives the filter for only(). An exercise without a group compares
 * undefined with the name and falls out.
 */
const inGroup =
  (name: string) =>
  ({ workout_group }: WorkoutExercise) =>
    workout_group?.name === name;

/**
 * Stops at the countdown and leaves it running, so a test can still look around in the preview or
 * press the countdown away itself.
 */
async function start(page: Page, id: number) {
  await page.goto(`/?link=WorkoutOverview/workout=~obj/workout-id=${id}`);
  await page.getByTestId('startWorkoutBtn').click();
}

test('what she lifts is logged as she typed it, and found again in the history', async ({
  page,
  backend,
}) => {
  await only(backend, 2002, inGroup('Workout'));
  await start(page, 2002);
  await page.getByTestId('initialCountDown').click();
  await page.getByTestId('weightTrackerBtn').click();

  const [weight, reps] = [page.getByTestId('WEIGHT_0'), page.getByTestId('REP_0')];
  // One more than the 999 which the alert names. The value is thrown away as a whole and the box
  // goes back to 6, while too many reps go back to 10 without an alert.
  await weight.fill('1000');
  await page.getByRole('alertdialog', { name: 'Max Value 999' }).getByRole('button').click();
  await expect(weight).toHaveValue('6');
  // A comma counts as the decimal sign: the text 12,5 has to arrive as the number 12.5.
  await weight.fill('12,5');
  await reps.fill('1000');
  await expect(reps).toHaveValue('10');
  await reps.fill('8');
  // Two sets stay: the one just filled in, and an untouched one that keeps its 6 and 10.
  await page.getByTestId('removeSet2Btn').click();
  // Changes the unit but converts nothing: 12.5 and 6 are logged with the same numbers, now as
  // LBS.
  await page.getByText('kg').first().click();
  await page.getByPlaceholder('Add notes').fill('Felt strong.');
  await page.getByTestId('backToWipBtn').click();

  // Takes the latest request. As long as there is none this gives undefined, which does not match,
  // and the poll asks again.
  const logged = async () =>
    (await backend.requests({ operation: 'setExerciseData' })).at(-1)?.body;
  await expect.poll(logged).toMatchObject({
    variables: {
      exerciseName: 'Shoulder press',
      notes: 'Felt strong.',
      sets: [
        { weight: 12.5, reps: 8, unit: 'LBS' },
        { weight: 6, reps: 10, unit: 'LBS' },
      ],
    },
  });

  await page.getByTestId('weightTrackerBtn').click();
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('12.5LBS')).toBeVisible();
  await expect(page.getByText('Felt strong.').last()).toBeVisible();
});

test('another exercise takes the place of one that she has a look at', async ({
  page,
  backend,
}) => {
  await only(backend, 2101, inGroup('Circuit 1'));
  await start(page, 2101);
  const preview = page.getByTestId('CIRCUIT_GROUP_PREVIEW');
  await preview.getByRole('link', { name: 'Squat jump' }).click();
  await page.getByTestId('swapExerciseBtn').click();
  await expect(page.getByText('Recommended')).toBeVisible();
  await page.getByPlaceholder('Search').fill('kettlebell sw');
  const choice = page.getByRole('link', { name: 'Kettlebell swing' });
  // The preview button must be the next stop after the link and must not lie inside it. Enter then
  // opens the preview without choosing the exercise.
  await choice.focus();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Preview Kettlebell swing' })).toBeFocused();
  await expect(choice.getByRole('button')).toHaveCount(0);
  await page.keyboard.press('Enter');
  await page.getByTestId('workoutVideoPreviewScreen').getByText('Kettlebell swing').click();

  await expect(page.getByRole('heading', { name: 'Kettlebell swing' })).toBeVisible();
  // More than one screen may have a Back button; the last in the document is the one taken.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(preview.getByRole('link', { name: 'Kettlebell swing' })).toBeVisible();
});

test('an exercise is swapped in the middle of its sets', async ({ page, backend }) => {
  await only(backend, 2002, inGroup('Workout'));
  await start(page, 2002);
  await page.getByTestId('initialCountDown').click();
  // The player covers the list also for those who hear the screen.
  await expect(page.getByTestId('workoutOverviewGroupList').getByRole('link')).toHaveCount(0);
  await page.getByTestId('swapExerciseBtn').click();
  await page.getByTestId('swapExerciseCard').getByRole('link', { name: 'Push press' }).click();
  // The new exercise stands in the player at once, with its next button and no second countdown.
  await expect(page.getByRole('heading', { name: 'Push press' })).toBeVisible();
  await expect(page.getByTestId('nextExerciseBtn')).toBeVisible();
});

test('a finger leads the cards, and a press while they move does nothing', async ({
  page,
  backend,
}) => {
  await only(backend, 2002, inGroup('Workout'));
  await start(page, 2002);
  await page.getByTestId('initialCountDown').click();
  const set = (number: number) => page.getByRole('img', { name: `Set ${number} of 3` }).first();
  const rest = page.getByTestId('restCard45');
  // The touchscreen of Playwright can just tap, so a finger that moves is sent through the
  // DevTools protocol, which needs Chromium.
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    });
  /** Moves a finger slowly over the picture, from one place to the next. */
  const drag = async ([from, ...way]: [number, ...number[]], meanwhile = async () => {}) => {
    // The finger goes in steps of 20 pixels until it is exactly at the next place, so the
    // distances must be multiples of 20. From 500 to 420 it takes four moves, from 500 to 240
    // thirteen.
    let at = from;
    await touch('touchStart', from);
    for (const to of way) {
      const step = Math.sign(to - at) * 20;
      while (at !== to) {
        at += step;
        await touch('touchMove', at);
      }
    }
    // The finger rests before it leaves.
    await page.waitForTimeout(100);
    // A move to the same place tells the page that the finger has stopped. Without it the last
    // step of 20 pixels could count as a flick, and the distance alone would not decide.
    await touch('touchMove', at);
    await meanwhile();
    await touch('touchEnd');
  };

  await expect(set(1)).toBeVisible();
  // Two drags that must change nothing: 80 pixels are too few, and 260 pixels up and back again
  // end where they began.
  await drag([500, 420]);
  await drag([500, 240, 500]);
  // Gives a card that had wrongly set off the time to arrive; without the wait the checks could
  // pass too early.
  await page.waitForTimeout(1000);
  await expect(set(1)).toBeVisible();
  await expect(rest).toBeHidden();
  await drag([500, 240]);
  await expect(rest).toBeVisible();
  await drag([300, 560]);
  await expect(rest).toBeHidden();
  await expect(set(1)).toBeVisible();

  const next = page.getByTestId('nextExerciseBtn');
  const place = await next.boundingBox();
  // The player is closed while the finger still holds the card 120 pixels up. Once opened again,
  // the button has to be where it was, so nothing of the half-done drag may remain.
  await drag([500, 380], async () => {
    await page.keyboard.press('Escape');
    await expect(next).toBeHidden();
  });
  await page.getByTestId('workoutInProgress').getByText('Shoulder press').click();
  await expect.poll(() => next.boundingBox()).toEqual(place);

  // The tap follows at once, while the rest card is still on its way, and must not open anything.
  await next.click();
  await page.touchscreen.tap(195, 400);
  await expect(rest).toBeVisible();
  await expect(page.getByTestId('methodTestID')).toBeHidden();
});

test('how a program workout ends is hers to choose, also after a refusal', async ({
  page,
  backend,
}) => {
  const she = 'member@example.com';
  const planned = await backend.asMember(she, 'GET', '/users/workouts/');
  const next = planned.find(
    ({ workout, completed }: { workout: { name: string }; completed: boolean }) =>
      !completed && workout.name.includes('Lower Body'),
  );
  // Moved to the front of today, so that the link to the next planned workout leads to this one.
  await backend.asMember(she, 'PATCH', `/users/workouts/${next.id}/`, {
    date: today,
    order: 0,
  });
  // One of the two names is that of an exercise, the other that of a group, so both are compared.
  await only(backend, next.workout.id, ({ exercise, workout_group }) =>
    ['Goblet squat', 'Finisher'].some(
      (one) => one === exercise.name || one === workout_group?.name,
    ),
  );
  await page.goto('/?link=NextWorkoutInThePlanner');
  await page.getByTestId('startWorkoutBtn').click();
  await page.getByTestId('initialCountDown').click();
  const routine = `/workouts/${next.workout.id}/stretch-routine/`;
  // The routine is asked for while the workout is starting. Waiting for that request keeps the
  // single empty answer below for the press it is meant for.
  await expect.poll(() => backend.requests(routine)).toHaveLength(1);

  const choice = page.getByTestId('selectFinisherCard');
  // Presses whichever button is there and tries again until the choice appears, so the number of
  // sets and rests does not matter.
  await expect(async () => {
    for (const step of ['nextExerciseBtn', 'skipRestBtn']) {
      if (await page.getByTestId(step).isVisible()) await page.getByTestId(step).click();
    }
    await expect(choice).toBeVisible({ timeout: 1000 });
  }).toPass();
  // A routine without exercises counts as a failure. It is given once, so the second press gets
  // the usual answer and can start the stretch.
  await backend.answer(routine, { body: { id: 1, exercises: [] }, times: 1 });
  await page.getByTestId('stretchRoutineBtn').click();
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await expect(alert).toContainText('unable to retrieve a stretch routine');
  await alert.getByRole('button').click();

  await page.getByTestId('stretchRoutineBtn').click();
  await expect(page.getByTestId('startPreviewGroupBtn')).toHaveText(/start stretch/i);
});
