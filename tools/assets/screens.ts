// Photographs the app for README.md: tools/assets/screens.jpg. Run: npx tsx tools/assets/screens.ts
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { startBackend } from '../../backend/server';
import { controlBackend } from '../../e2e/controlBackend';
import { start } from '../../e2e/playWorkout';
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { browserOptions, ensureBrowser } from '../browser';
import { bundle } from '../bundle';
import { servePages } from '../servePages';

const { ActiveBlue, IceBlue, Midnight } = PrimaryColour;
const MEMBER = 'member@example.com';
const FOLDER = 'dist/screens';
/** In points. */
const STATUS_BAR = 36;

/** From left to right: a link, what she does there, and what shows that the screen is complete. */
const screens: { link: string; act?: (page: Page) => Promise<void>; shows: string }[] = [
  { link: 'Meal/meal=~obj/meal-id=nutrition%252Dmeal%252Doat%252Dpancakes', shows: 'Ingredients' },
  { link: 'NextWorkoutInThePlanner', act: start, shows: 'Up next' },
  { link: 'Dashboard', shows: 'Hey, Maya!' },
  { link: 'Achievements', shows: 'Warmed Up' },
  { link: 'Community', shows: 'I turned 61 and did 61 squats' },
];

/**
 * The bundle comes first, so a failed build ends here with its output before a server or browser
 * is started. Port 0 lets the system choose a free port, which is why the address is read from the
 * running back end.
 */
async function photographApp() {
  const { passed, output } = await bundle('web', FOLDER);
  if (!passed) throw new Error(output);
  ensureBrowser();
  const backend = await startBackend({ port: 0 });
  const browser = await chromium.launch(browserOptions(backend.url));
  const pictures = await photographScreens(browser, backend.url);
  await arrange(browser, pictures);
  await browser.close();
  await backend.close();
}

/**
 * Gives one base64 PNG for each entry of screens, in the same order. Resetting the back end and
 * opening a new context each time keeps what one screen does, such as starting a workout, out of
 * the next picture.
 */
async function photographScreens(browser: Browser, backendUrl: string) {
  const address = await servePages(FOLDER);
  const backend = controlBackend(backendUrl);
  const pictures: string[] = [];
  for (const { link, act, shows } of screens) {
    await backend.reset();
    const { idToken, refreshToken } = await backend.signIn(MEMBER);
    // Signing in comes after the reset, for tokens that belong to the fresh state. They are in the
    // local storage before the page opens, so no login has to be played through.
    const stored = {
      'secret.CognitoToken': idToken,
      'secret.CognitoRefreshToken': refreshToken,
      'secret.username': MEMBER,
    };
    const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
    // With two pixels to a point, each picture is 780 by 1688 pixels.
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
      storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
    });
    const page = await context.newPage();
    const phone = await context.newCDPSession(page);
    // Sent before the page opens, so that the first layout already leaves room for the status bar.
    await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: STATUS_BAR } });
    // The link goes in as it stands, so it must already be encoded for a query. Reading the query
    // undoes one level: %252D becomes %2D.
    await page.goto(`${address}/?link=${link}`);
    await act?.(page);
    // The text may occur more than once, also in hidden elements. Waiting for the first visible
    // one avoids Playwright's error for several matches. It is sought after `act`, so it must
    // stand on the screen where that ends.
    await page.getByText(shows).filter({ visible: true }).first().waitFor();
    await page.waitForLoadState('networkidle');
    // What moves in has arrived.
    await page.waitForTimeout(1000);
    pictures.push((await page.screenshot()).toString('base64'));
    await context.close();
  }
  return pictures;
}

/** The phones stand in a wave, before the sunrise of the app's icon. */
async function arrange(browser: Browser, pictures: string[]) {
  // Five phones of 270 and two borders of 7 take 1420, and four gaps of 28 make it 1532 of the
  // 1600. A sixth would not fit at this size.
  const page = await browser.newPage({ viewport: { width: 1600, height: 800 } });
  await page.setContent(`
    <style>
      body {
        margin: 0; height: 800px; display: flex; justify-content: center; align-items: center; gap: 28px;
        background: radial-gradient(circle at 50% 125%, ${IceBlue} 62%, transparent 62.1%),
          linear-gradient(120deg, ${ActiveBlue}, ${SecondaryColour.MidBlue});
      }
      img {
        width: 270px; border: 7px solid ${Midnight}; border-radius: 42px;
        box-shadow: 0 24px 48px ${Midnight}55;
      }
      img:nth-child(even) { translate: 0 28px; }
      img:nth-child(odd) { translate: 0 -28px; }
    </style>
    ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}`);
  await page.screenshot({ path: join(__dirname, 'screens.jpg'), type: 'jpeg', quality: 85 });
}

photographApp();
