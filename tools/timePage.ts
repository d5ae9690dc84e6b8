import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Hono } from 'hono';
import { browserOptions } from './browser';
import { servePages } from './servePages';

/** In milliseconds. A new browser keeps the machine busy with itself for so long. */
const BROWSER_STARTS = 1500;
const LONGEST_WAIT = 30_000;

type Page = {
  /** A bundle for the web. */
  folder: string;
  /** What it is to show. */
  text: string;
  backendUrl: string;
  /** Of the member who is signed in. */
  idToken?: string;
};

/**
 * Gives a function that opens the page and tells the milliseconds until its text is painted, without those that
 * the back end took. Each time it is opened as by a visitor: in a new browser, and with no debugger attached,
 * since that slows what it watches.
 */
export async function timePage({ folder, text, backendUrl, idToken }: Page) {
  let report = (_time: number) => {};
  const watch = `<script>(${tellWhenPainted})(${JSON.stringify(text)}, ${JSON.stringify(idToken)})</script>`;
  const html = readFileSync(join(folder, 'index.html'), 'utf8').replace('<head>', `$&${watch}`);
  const app = new Hono()
    .get('/', (c) => c.html(html))
    .get('/wait', (c) => c.html(`<script>(${goOn})(${BROWSER_STARTS})</script>`))
    .post('/time', async (c) => {
      report(await c.req.json());
      return c.body(null);
    });
  const { port } = new URL(await servePages(folder, app));

  return async () => {
    const profile = mkdtempSync(join(tmpdir(), 'rivazuru-'));
    const { executablePath, args } = browserOptions(backendUrl);
    const browser = spawn(
      executablePath as string,
      [
        ...args,
        '--headless',
        '--no-sandbox',
        '--no-first-run',
        '--window-size=390,844',
        `--user-data-dir=${profile}`,
        // A window with a tab bar is wider than a phone.
        `--app=http://127.0.0.1:${port}/wait`,
      ],
      { detached: true, stdio: 'ignore' },
    );
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      return await new Promise<number>((resolve, reject) => {
        report = resolve;
        timer = setTimeout(() => reject(new Error(`"${text}" was never shown`)), LONGEST_WAIT);
      });
    } finally {
      clearTimeout(timer);
      process.kill(-(browser.pid as number), 'SIGKILL');
      await once(browser, 'exit');
      rmSync(profile, { recursive: true, force: true, maxRetries: 10 });
    }
  };
}

/** Runs in a page of another site, so that the page itself gets a process of its own. */
function goOn(wait: number) {
  setTimeout(() => {
    location.href = `http://localhost:${location.port}/`;
  }, wait);
}

/** Runs in the page, before anything else. Calls that overlap count once. */
function tellWhenPainted(text: string, idToken?: string) {
  if (idToken) localStorage.setItem('secret.CognitoToken', idToken);

  new MutationObserver((_changes, observer) => {
    if (!document.getElementById('root')?.textContent?.includes(text)) return;
    observer.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => {
        const painted = performance.now();
        let waited = 0;
        let until = 0;
        for (const { name, startTime, duration } of performance.getEntriesByType('resource')) {
          if (!/:4000\/(api|fitness)/.test(name)) continue;
          const end = Math.min(startTime + duration, painted);
          waited += Math.max(0, end - Math.max(startTime, until));
          until = Math.max(until, end);
        }
        fetch('/time', { method: 'POST', body: JSON.stringify(painted - waited) });
      }),
    );
  }).observe(document, { childList: true, subtree: true });
}
