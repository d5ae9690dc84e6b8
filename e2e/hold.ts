import type { Page } from '@playwright/test';

/** Keeps the requests to an address waiting until `release()` is called. */
export async function hold(page: Page, address: string | RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    await released;
    await route.fallback();
  });
  return release;
}
