import { type Browser, type BrowserContext, chromium } from '@playwright/test';
import { startBackend } from '../backend/server';
import { controlBackend } from '../e2e/controlBackend';
import { browserOptions, ensureBrowser } from './browser';
import { bundle } from './bundle';
import { servePages } from './servePages';

const ROUNDS = 15;
const LIMIT = 2;

/** In milliseconds. A new window keeps the machine busy with itself for so long. */
const WINDOW_OPENS = 1000;

/** How long the app takes to its landing screen, against a page with a single text, and to the dashboard. */
async function bench() {
  ensureBrowser();
  const app = await bundleAndServe('dist');
  const singleText = await bundleAndServe('dist/single-text', 'tools/bench');
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch(browserOptions(backend.url));
  const signedIn = await signIn(browser, backend.url, app);

  const times: Record<'landing' | 'singleText' | 'dashboard', number[]> = {
    landing: [],
    singleText: [],
    dashboard: [],
  };
  for (let round = 0; round < ROUNDS; round++) {
    times.landing.push(await timeToText(browser, app, 'Log in'));
    times.singleText.push(await timeToText(browser, singleText, 'Rivazuru'));
    times.dashboard.push(await timeToText(signedIn, app, 'DASHBOARD'));
  }
  await browser.close();
  await backend.close();

  const ratio = median(times.landing) / median(times.singleText);
  console.log(`Landing screen: ${median(times.landing).toFixed()} ms`);
  console.log(`A page with a single text: ${median(times.singleText).toFixed()} ms`);
  console.log(`Ratio, which must stay below ${LIMIT}: ${ratio.toFixed(2)}`);
  console.log(`Dashboard of a member who is signed in: ${median(times.dashboard).toFixed()} ms`);
  process.exitCode = ratio < LIMIT ? 0 : 1;
}

async function bundleAndServe(folder: string, project?: string) {
  const { passed, output } = await bundle('web', folder, project);
  if (!passed) throw new Error(output);
  return servePages(folder);
}

/** A browser window in which a member has used the app before. */
async function signIn(browser: Browser, backendUrl: string, app: string) {
  const { idToken } = await controlBackend(backendUrl).signIn('member@example.com');
  const localStorage = [{ name: 'secret.CognitoToken', value: idToken }];
  const context = await browser.newContext({
    storageState: { cookies: [], origins: [{ origin: app, localStorage }] },
  });
  await timeToText(context, app, 'DASHBOARD');
  return context;
}

/** Opens a page and gives the milliseconds until the text is painted, without those that the back end took. */
async function timeToText(browser: Browser | BrowserContext, url: string, text: string) {
  const page = await browser.newPage();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.addInitScript((awaited) => {
    new MutationObserver((_changes, observer) => {
      if (!document.getElementById('root')?.textContent?.includes(awaited)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('painted')));
    }).observe(document, { childList: true, subtree: true });
  }, text);
  await page.waitForTimeout(WINDOW_OPENS);
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName('painted').length > 0);
  const time = await page.evaluate(timeOfApp);
  await page.close();
  return time;
}

/** Runs in the page. Calls that overlap count once. */
function timeOfApp() {
  const painted = performance.getEntriesByName('painted')[0]?.startTime ?? 0;
  const calls = performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => /:4000\/(api|fitness)/.test(name) && startTime < painted)
    .sort((a, b) => a.startTime - b.startTime);
  let waited = 0;
  let until = 0;
  for (const { startTime, duration } of calls) {
    const end = Math.min(startTime + duration, painted);
    waited += Math.max(0, end - Math.max(startTime, until));
    until = Math.max(until, end);
  }
  return painted - waited;
}

const median = (times: number[]) =>
  times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] as number;

bench();
