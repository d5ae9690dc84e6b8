import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  globalSetup: './e2e/bundleApp.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // One that passes only the second time is listed as flaky.
  // On a busy machine a button that still slides may pass for one at rest, and the press misses it.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // They only end what hangs: a machine that does other work besides is slow.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
