import { compareWithServer } from './compareWithServer';
import { type Look, look } from './look';
import { nameOf, recover, steps, type Visit } from './steps';

const STEPS = 30;
/** More screens than these never lie above each other. */
const WAY_HOME = 30;

/** What leads out of something that back doesn't close. */
const WAYS_OUT =
  /^(dashboard|back|home|close|cancel|ok|no|not now|skip|done|dismiss|maybe later|quit|continue|got it)\b/i;

/** Lets a member do anything, one thing after the other, until something stands in `faults`. Gives her steps. */
export async function takeVisit(visit: Visit, faults: string[]) {
  const way: string[] = [];
  try {
    let seen = await look(visit.page);
    for (let step = 0; step < STEPS && faults.length === 0; step++) {
      const doNext = visit.random.pickByShare(steps);
      if (doNext) way.push(await doNext(visit, seen));
      seen = await look(visit.page);
      faults.push(...faultsOf(seen));
    }
    if (faults.length === 0) await endVisit(visit, way, faults);
  } catch (error) {
    faults.push(String(error));
  }
  return way;
}

async function endVisit(visit: Visit, way: string[], faults: string[]) {
  way.push('goes home');
  await recover(visit);
  faults.push(...(await goHome(visit, way)));
  const isMember = await visit.page.getByTestId('dashboardScreen').isVisible();
  if (isMember && faults.length === 0) faults.push(...(await compareWithServer(visit.page)));
}

function faultsOf(seen: Look) {
  if (seen.isLoading) return [`loads for ever: ${describe(seen)}`];
  return seen.controls.length === 0 ? [`nothing can be pressed: ${describe(seen)}`] : [];
}

/** Back leads home from everywhere, or something on the screen does. */
async function goHome({ page }: Visit, way: string[]) {
  const home = page.getByTestId('dashboardScreen');
  let seen = await look(page);
  for (let step = 0; step < WAY_HOME; step++) {
    // Before she has come in for the first time there need only be a way on.
    const isOutside = (await home.count()) === 0;
    if (isOutside && seen.controls.length > 0) return [];
    const isModal = seen.controls.some((control) => control.isModal);
    if (!isModal && (await home.isVisible())) return [];

    await page.keyboard.press('Escape');
    const next = await look(page);
    if (JSON.stringify(next.texts) === JSON.stringify(seen.texts)) {
      const out = next.controls.find(({ name }) => WAYS_OUT.test(name));
      if (!out) return [`no way leads back from ${describe(next)}`];
      await page.mouse.click(out.x, out.y);
      way.push(`presses ${nameOf(out)}`);
    }
    seen = await look(page);
  }
  return [`back never leads home, but to ${describe(seen)}`];
}

const describe = ({ texts }: Look) => texts.join(' | ').slice(0, 300);
