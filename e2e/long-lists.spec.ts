import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const lists = [
  {
    list: 'a thread',
    open: (page: Page) => page.goto('/?link=CommunityThreadDetail/item=~obj/item-id=10'),
    request: { path: '/forum/10/comments/' },
  },
  {
    list: 'the meal search',
    open: (page: Page) => page.goto('/?link=SearchMeals'),
    request: { path: '/graphql', operation: 'searchNutritionMeals' },
  },
  {
    list: 'the ingredients',
    open: async (page: Page) => {
      await page.goto('/?link=Nutrition');
      await page.getByRole('button', { name: 'Recipe book' }).click();
      await page.getByRole('tab', { name: 'Customised' }).click();
      await page.getByText('Create your own recipe').click();
      await page.getByText('Add Ingredient').click();
    },
    request: { path: '/graphql', operation: 'getIngredients' },
  },
];

for (const { list, open, request } of lists) {
  test(`a page of ${list} that fails is asked for again only when she scrolls on`, async ({
    page,
    backend,
    signIn,
    expectError,
  }) => {
    const asked = async (status?: number) =>
      (await backend.requests({ ...request, ...(status && { status }) })).length;
    const turnWheel = async (by: number) => {
      await page.mouse.move(195, 600);
      await page.mouse.wheel(0, by);
      await page.waitForTimeout(50);
    };
    const scrollUntilAnswered = async (status: number) => {
      const before = await asked(status);
      await turnWheel(-200);
      await expect(async () => {
        await turnWheel(400);
        expect(await asked(status)).toBeGreaterThan(before);
      }).toPass({ intervals: [0], timeout: 30_000 });
    };

    expectError(/status of 500/);
    await signIn();
    await open(page);
    await expect.poll(() => asked(200)).toBeGreaterThan(0);
    await backend.answer(request.path, { match: request, status: 500, delayMs: 300, times: 1000 });

    // The foot that goes and comes moves the list, though not each time.
    for (let time = 0; time < 3; time++) {
      await scrollUntilAnswered(500);
      await page.waitForTimeout(1000);
      const atRest = await asked();
      await page.waitForTimeout(1000);
      expect(await asked()).toBe(atRest);
    }

    await backend.forgetAnswers();
    await scrollUntilAnswered(200);
  });
}
