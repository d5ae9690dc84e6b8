import { chromium } from '@playwright/test';
import { startBackend } from '../backend/server';
import { controlBackend } from '../e2e/controlBackend';
import { browserOptions } from './browser';
import { servePages } from './servePages';

const MEMBER = 'member@example.com';

/** Opens a bundle for the web at a link, in the session of a member, and counts what it takes. */
export async function openSession(folder: string, link: string, browserFlags: string[] = []) {
  const backend = await startBackend({ port: 0 });
  const pages = await servePages(folder);
  const { idToken, refreshToken } = await controlBackend(backend.url).signIn(MEMBER);
  const stored = {
    'secret.CognitoToken': idToken,
    'secret.CognitoRefreshToken': refreshToken,
    'secret.username': MEMBER,
    askedUserToRateApp: 'true',
  };
  const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));

  const { executablePath, args } = browserOptions(backend.url);
  const browser = await chromium.launch({ executablePath, args: [...args, ...browserFlags] });
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    storageState: { cookies: [], origins: [{ origin: pages, localStorage }] },
  });
  const inspector = await page.context().newCDPSession(page);
  // In time of the processor, which other work on the machine lengthens less.
  await inspector.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(`${pages}/?link=${link}`);

  return {
    page,
    collectGarbage: () => inspector.send('HeapProfiler.collectGarbage'),
    async read(metric: string) {
      const { metrics } = await inspector.send('Performance.getMetrics');
      return metrics.find(({ name }) => name === metric)?.value ?? Number.NaN;
    },
    async close() {
      await browser.close();
      await backend.close();
    },
  };
}
