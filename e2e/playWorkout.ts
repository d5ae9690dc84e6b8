import { expect, type Page } from '@playwright/test';

/** She presses the number, which ends the countdown. */
export async function start(page: Page) {
  await page.getByTestId('startWorkoutBtn').click();
  await page.getByTestId('initialCountDown').click();
  await expect(page.getByTestId('nextExerciseBtn')).toBeVisible();
}

/** Opens the last exercise and leaves out what is left, up to the end or what else comes then. */
export async function finish(page: Page, end = page.getByTestId('workoutCompleteScreen')) {
  await page.keyboard.press('Escape');
  await page.getByTestId('workoutOverviewGroupList').getByRole('link').last().click();
  const ways = [
    ...['skipOptionalGroupBtn', 'nextExerciseBtn', 'skipRestBtn'].map((id) => page.getByTestId(id)),
    page.getByRole('button', { name: /^Complete Workout$/i }).filter({ visible: true }),
  ];
  await expect(async () => {
    for (const way of ways) {
      if (await way.isVisible()) await way.click({ timeout: 1000 });
    }
    await expect(end).toBeVisible({ timeout: 500 });
  }).toPass();
}
