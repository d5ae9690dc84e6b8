import { type Control, look, summaryOf } from './look';
import { nameOf, type Visit } from './steps';

/** More screens than these never lie above each other. */
const WAY_HOME = 30;

/** What leads out of something that back doesn't close. */
const WAYS_OUT =
  /^(dashboard|back|home|close|cancel|ok|no|yes|not now|skip|done|dismiss|maybe later|quit|discard|continue|got it)\b/i;

/** Back leads home from everywhere, or something on the screen does. */
export async function goHome({ page, random }: Visit, way: string[] = []) {
  const home = page.getByTestId('dashboardScreen');
  let seen = await look(page);
  for (let step = 0; step < WAY_HOME; step++) {
    // Before she has come in for the first time there need only be a way on.
    const isOutside = (await home.count()) === 0;
    if (isOutside && seen.controls.length > 0) return [];
    const answers = seen.controls.filter(({ isModal }) => isModal);
    if (answers.length === 0 && (await home.isVisible())) return [];

    // Who quits a workout is asked why.
    const whyQuit = page.getByTestId('quitWorkoutCard');
    if (await whyQuit.isVisible()) {
      await whyQuit.getByRole('checkbox').first().click();
      await whyQuit.getByRole('button', { name: 'Submit' }).click();
      way.push('says why she quits');
      seen = await look(page);
      continue;
    }

    let out: Control | undefined = random.pick(answers.filter(isWayOut));
    if (!out) {
      await page.keyboard.press('Escape');
      const next = await look(page);
      if (JSON.stringify(next.texts) === JSON.stringify(seen.texts)) {
        out = next.controls.find(isWayOut);
        if (!out) return [`no way leads back from ${summaryOf(next)}`];
      }
    }
    if (out) {
      await page.mouse.click(out.x, out.y);
      way.push(`presses ${nameOf(out)}`);
    }
    seen = await look(page);
  }
  return [`back never leads home, but to ${summaryOf(seen)}`];
}

const isWayOut = ({ name }: Control) => WAYS_OUT.test(name);
