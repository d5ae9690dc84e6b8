/*
 * Plays a strength workout cut down to one set and checks that the results screen sets today's
 * lift beside the earlier one. The workout comes from the backend's own data, is trimmed, and is
 * handed back as a prepared answer before the app asks for it.
 */
import { findWorkout } from '../backend/workouts/findWorkout';
import { expect, test } from './fixtures';

test('what she lifts today stands beside what she lifted the time before', async ({
  page,
  backend,
  signIn,
}) => {
  const workout = findWorkout(2202);
  const thrust = workout?.exercises?.find(({ exercise }) => exercise.name === 'Barbell hip thrust');
  // Keeps the last set of one exercise, so a single entry of weight leads straight to the results.
  const exercises = [{ ...thrust, sets: thrust?.sets?.slice(-1) }];
  await backend.answer('/workouts/2202/', { body: { ...workout, exercises } });
  await signIn();
  await page.goto('/');
  await page.getByText('Five-Rep Best').filter({ visible: true }).first().click();
  await page.getByTestId('startWorkoutBtn').click();
  await page.getByTestId('initialCountDown').click();
  await page.getByTestId('nextExerciseBtn').click();
  await page.getByTestId('benchmarkWeightInput').fill('60');
  await page.getByTestId('confirmBenchmarkRepsBtn').click();
  await page.getByTestId('skipRestBtn').click();
  await page.getByRole('button', { name: /^View Results$/i }).click();

  const results = page.getByTestId('benchmarkResultsScreen');
  await expect(results.getByText('You smashed it!')).toBeVisible();
  await results.getByRole('button', { name: /^Continue$/i }).click();
  // The 50 kg is the earlier lift; the 60 is what was typed in above.
  await expect(results.getByText('5 Reps 50 kg')).toBeVisible();
  await expect(results.getByText('5 Reps 60 kg')).toBeVisible();
  await expect(results.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '100');

  await results.getByRole('button', { name: /^Complete Workout$/i }).click();
  // The screen has to close before the dashboard's workout is looked for.
  await expect(results).toBeHidden();
  await expect(page.getByText('Five-Rep Best').filter({ visible: true }).first()).toBeVisible();
});
