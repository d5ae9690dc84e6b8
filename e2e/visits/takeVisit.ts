import { compareWithServer } from './compareWithServer';
import { goHome } from './goHome';
import { type Look, look, summaryOf } from './look';
import { follow, LINKS, recover, steps, type Visit } from './steps';
import { fulfil } from './wishes';

const STEPS = 30;

/** Lets a member do anything, one thing after the other, until something stands in `faults`. Gives her steps. */
export async function takeVisit(visit: Visit, faults: string[]) {
  const way: string[] = [];
  try {
    way.push(await follow(visit, visit.wish?.link ?? visit.random.pick(LINKS)));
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
  await recover(visit);
  if (visit.wish) faults.push(...(await fulfil(visit, visit.wish, way)));
  way.push('goes home');
  faults.push(...(await goHome(visit, way)));
  const { page, random } = visit;
  const isMember = await page.getByTestId('dashboardScreen').isVisible();
  if (!isMember || faults.length > 0) return;
  const isNextMember = random.chance(0.3);
  if (isNextMember) way.push(await handOver(visit));
  faults.push(...(await compareWithServer(visit, isNextMember)));
}

/** She logs out, and another member uses her phone. */
async function handOver({ page, backend, email }: Visit) {
  const next = email === 'member@example.com' ? 'second@example.com' : 'member@example.com';
  await backend.changeMember(next, { launch_onboarding: false });
  await page.getByTestId('profileBtn').first().click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Yes, log me out' }).click();
  await page.getByTestId('landingLoginBtn').click();
  await page.getByTestId('loginEmailInput').fill(next);
  await page.getByTestId('loginPWInput').fill('training1');
  await page.getByTestId('loginBtn').click();
  await page.getByTestId('dashboardScreen').waitFor();
  return 'logs out, and the next member comes';
}

/** What a text says when a value is missing. */
const GAP = /\b(undefined|null|NaN|Invalid Date)\b|\[object/;

function faultsOf(seen: Look) {
  const { texts, controls, isLoading } = seen;
  return [
    isLoading && 'loads for ever',
    controls.length === 0 && 'nothing can be pressed',
    controls.some(({ name }) => !name.trim()) && 'a control has no name',
    texts.some((text) => GAP.test(text)) && 'a value is missing',
  ]
    .filter((fault) => fault !== false)
    .map((fault) => `${fault}: ${summaryOf(seen)}`);
}
