import { start } from '../e2e/playWorkout';
import { openSession } from './openSession';

/** In seconds. The rest is longer than both together. */
const SETTLES = 4;
const WATCHED = 20;

/** The milliseconds of script in a second of a running rest. */
export async function timeRest(folder: string) {
  const workout = 'WorkoutOverview/workout=~obj/workout-id=2002';
  const { page, read, close } = await openSession(folder, workout);
  try {
    await start(page);
    await page.keyboard.press('Escape');
    await page.getByRole('link', { name: 'Shoulder press' }).click();
    await page.getByTestId('nextExerciseBtn').click();
    await page.getByTestId('skipRestBtn').waitFor();
    await page.waitForTimeout(SETTLES * 1000);

    const before = await read('ScriptDuration');
    await page.waitForTimeout(WATCHED * 1000);
    return (((await read('ScriptDuration')) - before) / WATCHED) * 1000;
  } finally {
    await close();
  }
}
