import { mkdirSync } from 'node:fs';
import { chromium, type Page } from '@playwright/test';
import { startBackend } from '../backend/server';
import { browserOptions, ensureBrowser } from './browser';
import { bundle } from './bundle';
import { servePages } from './servePages';

const PHONE = { width: 390, height: 844 };

/**
 * Photographs parts of the app, each in all its looks, at phone size. The parts stand on the pages in
 * tools/gallery/pages, of which each exports a component `Page`. For pages/text.tsx:
 *
 *   npx tsx tools/gallery.ts text           pictures in dist/gallery/text/pictures: 1.png, 2.png … down the page
 *   npx tsx tools/gallery.ts text --open    serves the page instead, to try it by hand
 *   npx tsx tools/gallery.ts text --scroll  scrolls through it first, and tells each frame that took over 50 ms
 */
async function showPage(name = 'text') {
  const folder = `dist/gallery/${name}`;
  process.env.GALLERY_PAGE = name;
  const { passed, output } = await bundle('web', folder, 'tools/gallery');
  if (!passed) throw new Error(output);
  const url = await servePages(folder);

  if (process.argv.includes('--open')) {
    console.log(`Open ${url}. Stop with Ctrl-C.`);
    process.stdin.resume();
  } else {
    await photograph(url, `${folder}/pictures`);
  }
}

async function photograph(url: string, folder: string) {
  ensureBrowser();
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch(browserOptions(backend.url));
  const page = await browser.newPage({ viewport: PHONE });
  page.on('console', (message) => console.log(message.text(), message.location().url));
  page.on('pageerror', (error) => console.log(error));
  await page.goto(url, { waitUntil: 'networkidle' });

  if (process.argv.includes('--scroll')) await scrollThrough(page);

  const gallery = page.getByTestId('gallery');
  const length = await gallery.evaluate((element) => element.scrollHeight);
  // The app loads a picture that is in sight, so for a moment all of them are.
  await page.setViewportSize({ ...PHONE, height: length });
  await page.waitForTimeout(500);
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
  await page.setViewportSize(PHONE);

  mkdirSync(folder, { recursive: true });
  for (let top = 0, number = 1; top < length; top += PHONE.height, number++) {
    await gallery.evaluate((element, y) => {
      element.scrollTop = y;
    }, top);
    await page.screenshot({ path: `${folder}/${number}.png` });
    console.log(`${folder}/${number}.png`);
  }
  await browser.close();
  await backend.close();
}

/** Ever faster. The browser reports no frame below 50 ms. */
async function scrollThrough(page: Page) {
  await page.evaluate(() =>
    new PerformanceObserver((frames) => {
      for (const { duration } of frames.getEntries()) console.log(`A frame of ${duration} ms`);
    }).observe({ type: 'long-animation-frame' }),
  );
  await page.mouse.move(PHONE.width / 2, PHONE.height / 2);
  for (let step = 50; step < 1500; step += 10) {
    await page.mouse.wheel(0, step);
    await page.waitForTimeout(16);
  }
}

showPage(process.argv[2]);
