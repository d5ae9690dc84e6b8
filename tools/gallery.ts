import { mkdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { startBackend } from '../backend/server';
import { browserOptions, ensureBrowser } from './browser';
import { bundle } from './bundle';
import { servePages } from './servePages';

const PHONE = { width: 390, height: 844 };

/**
 * Photographs parts of the app, each in all its looks, at phone size. The parts stand on the pages in
 * tools/gallery/pages, of which each exports a component `Page`. For pages/text.tsx:
 *
 *   npx tsx tools/gallery.ts text         pictures in dist/gallery/text/pictures: 1.png, 2.png … down the page
 *   npx tsx tools/gallery.ts text --open  serves the page instead, to try it by hand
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

  const gallery = page.getByTestId('gallery');
  const length = await gallery.evaluate((element) => element.scrollHeight);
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

showPage(process.argv[2]);
