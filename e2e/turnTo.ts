import type { Page } from '@playwright/test';

/** Turns a wheel of the date picker to a place, counted from its first option or from its last. */
export async function turnTo(
  page: Page,
  wheel: string,
  place: number,
  from: 'start' | 'end' = 'start',
) {
  await page.getByRole('radiogroup', { name: wheel }).evaluate(
    (list, [rows, isFromEnd]) => {
      const end = list.scrollHeight - list.clientHeight;
      list.scrollTop = isFromEnd ? end - rows * 40 : rows * 40;
    },
    [place, from === 'end'] as const,
  );
}
