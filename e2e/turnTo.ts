import { expect, type Page } from '@playwright/test';

/** Turns a wheel of the date picker to a place, counted from its first option or from its last. */
export async function turnTo(
  page: Page,
  wheel: string,
  place: number,
  from: 'start' | 'end' = 'start',
) {
  const list = page.getByRole('radiogroup', { name: wheel });
  await list.evaluate(
    (scroller, [rows, isFromEnd]) => {
      const end = scroller.scrollHeight - scroller.clientHeight;
      scroller.scrollTop = isFromEnd ? end - rows * 40 : rows * 40;
    },
    [place, from === 'end'] as const,
  );

  // The app chooses what stands in the middle a moment later.
  const middleOf = (box: { y: number; height: number } | null) => box && box.y + box.height / 2;
  const chosen = list.getByRole('radio', { checked: true });
  await expect(async () => {
    const [row, all] = [await chosen.boundingBox({ timeout: 500 }), await list.boundingBox()];
    expect(middleOf(row)).toBeCloseTo(middleOf(all) ?? 0, 0);
  }).toPass();
}
