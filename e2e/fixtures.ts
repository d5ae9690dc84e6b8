import { test as base, expect } from '@playwright/test';
import { startBackend } from '../backend/server';
import { browserOptions } from '../tools/browser';
import { servePages } from '../tools/servePages';
import { appFolder } from './bundleApp';
import { type BackendControl, controlBackend } from './controlBackend';

export { expect };

/** The day on which every journey begins, for the browser and the back end alike: a Friday. */
export const today = '2026-12-25';
/** The time goes on from there. */
export const morning = `${today}T10:00`;

type Fixtures = {
  /** The back end that the app talks to, in its first state. */
  backend: BackendControl;
  /** Opens the session of a demo member, as if she had signed in on an earlier day. */
  signIn: (email?: string) => Promise<void>;
  /** Names an error that belongs to the journey. Any other on the console makes it fail. */
  expectError: (error: RegExp) => void;
};

/** What the journeys of one worker share. */
type WorkerFixtures = { servers: { pages: string; backend: string } };

export const test = base.extend<Fixtures, WorkerFixtures>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it that nothing else is needed.
    async ({}, use) => {
      const backend = await startBackend({ port: 0 });
      await use({ pages: await servePages(appFolder), backend: backend.url });
      await backend.close();
    },
    { scope: 'worker' },
  ],

  launchOptions: [({ servers }, use) => use(browserOptions(servers.backend)), { scope: 'worker' }],

  baseURL: ({ servers }, use) => use(servers.pages),

  backend: [
    async ({ servers, context }, use) => {
      const backend = controlBackend(servers.backend);
      await backend.reset(morning);
      await context.clock.install({ time: morning });
      await use(backend);
    },
    { auto: true },
  ],

  signIn: ({ backend, baseURL, context }, use) =>
    use(async (username = 'member@example.com') => {
      const { idToken, refreshToken } = await backend.signIn(username);
      const stored = {
        'secret.CognitoToken': idToken,
        'secret.CognitoRefreshToken': refreshToken,
        'secret.username': username,
        // She has been asked for a review before.
        askedUserToRateApp: 'true',
      };
      const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
      await context.setStorageState({
        cookies: [],
        origins: [{ origin: baseURL as string, localStorage }],
      });
    }),

  expectError: [
    async ({ context }, use) => {
      const errors: string[] = [];
      // A browser reports every 404. This one says that a member has no program.
      const expected: RegExp[] = [/404 .*\/users\/guide\/$/];
      context.on('weberror', (event) => errors.push(String(event.error())));
      context.on('console', (message) => {
        if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
      });

      await use((error) => expected.push(error));
      expect(errors.filter((error) => !expected.some((one) => one.test(error)))).toEqual([]);
    },
    { auto: true },
  ],
});
