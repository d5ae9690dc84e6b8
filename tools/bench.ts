import { type Browser, chromium } from '@playwright/test';
import { startBackend } from '../backend/server';
import { browserOptions, ensureBrowser } from './browser';
import { bundle } from './bundle';
import { servePages } from './servePages';

const ROUNDS = 15;
const LIMIT = 2;
/** Stands on the first screen of the app, and alone on the page it is measured against. */
const TEXT = 'Rivazuru';

/** How much longer the app takes to its first screen than a page with a single text. */
async function bench() {
  ensureBrowser();
  const app = await bundleAndServe('dist');
  const singleText = await bundleAndServe('dist/single-text', 'tools/bench');

  // Answers at once, so that the app neither waits for it nor skips work that follows an answer.
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch(browserOptions(backend.url));
  const times: { app: number[]; singleText: number[] } = { app: [], singleText: [] };
  for (let round = 0; round < ROUNDS; round++) {
    times.app.push(await timeToText(browser, app));
    times.singleText.push(await timeToText(browser, singleText));
  }
  await browser.close();
  await backend.close();

  const ratio = median(times.app) / median(times.singleText);
  console.log(`First screen of the app: ${median(times.app).toFixed()} ms`);
  console.log(`A page with a single text: ${median(times.singleText).toFixed()} ms`);
  console.log(`Ratio, which must stay below ${LIMIT}: ${ratio.toFixed(2)}`);
  process.exitCode = ratio < LIMIT ? 0 : 1;
}

async function bundleAndServe(folder: string, project?: string) {
  const { passed, output } = await bundle('web', folder, project);
  if (!passed) throw new Error(output);
  return servePages(folder);
}

/** Opens a page with an empty cache and gives the milliseconds until the text is painted. */
async function timeToText(browser: Browser, url: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript((text) => {
    new MutationObserver((_changes, observer) => {
      if (!document.getElementById('root')?.textContent?.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('painted')));
    }).observe(document, { childList: true, subtree: true });
  }, TEXT);
  await page.goto(url);
  const painted = await page.waitForFunction(
    () => performance.getEntriesByName('painted')[0]?.startTime,
  );
  const time = await painted.jsonValue();
  await page.close();
  return time as number;
}

const median = (times: number[]) =>
  times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] as number;

bench();
