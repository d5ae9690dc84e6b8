import type { Page } from '@playwright/test';

/** What she can put her finger on. */
export type Control = {
  name: string;
  kind: 'press' | 'type';
  isModal: boolean;
  x: number;
  y: number;
};

export type Look = { texts: string[]; controls: Control[]; isLoading: boolean };

const SAME_FOR = 500;
const MOVING_FOR = 4_000;
const LOADING_FOR = 30_000;

/** What lies open on the screen, in the order of reading. */
const lookOnce = (page: Page): Promise<Look> =>
  page.evaluate(() => {
    /** The point at which an element can be touched; undefined where another covers it. */
    function pointOf(element: Element, { left, right, top, bottom }: DOMRect) {
      const x = (Math.max(left, 0) + Math.min(right, innerWidth)) / 2;
      const y = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2;
      if (right - left < 2 || bottom - top < 2) return undefined;
      const touched = document.elementFromPoint(x, y);
      return touched && element.contains(touched) ? { x, y } : undefined;
    }

    const controls: Control[] = [];
    const pressable = 'a[href], button, input, textarea, [tabindex="0"]';
    for (const element of document.querySelectorAll(pressable)) {
      const point = pointOf(element, element.getBoundingClientRect());
      if (!point || element.matches(':disabled, [aria-disabled=true]')) continue;
      const name =
        element.getAttribute('aria-label') ||
        element.textContent ||
        element.querySelector('[aria-label]')?.getAttribute('aria-label') ||
        element.getAttribute('placeholder');
      controls.push({
        name: (name ?? '').slice(0, 60),
        kind: element.matches('input:not([type=checkbox]), textarea') ? 'type' : 'press',
        isModal: element.closest('dialog, [aria-modal=true]') !== null,
        ...point,
      });
    }

    const texts: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    while (walker.nextNode()) {
      const { parentElement, textContent } = walker.currentNode;
      range.selectNodeContents(walker.currentNode);
      if (!parentElement || !textContent?.trim()) continue;
      const { width, left, right, top, bottom } = range.getBoundingClientRect();
      const isOnScreen =
        width > 0 && right > 0 && left < innerWidth && bottom > 0 && top < innerHeight;
      if (isOnScreen && parentElement.checkVisibility()) texts.push(textContent);
    }

    const isLoading = [...document.querySelectorAll('[role=progressbar][aria-label=Loading]')].some(
      (spinner) => pointOf(spinner, spinner.getBoundingClientRect()),
    );
    return { texts, controls, isLoading };
  });

/** What she sees once it stands still and can be used; what only counts or plays may go on. */
export async function look(page: Page): Promise<Look> {
  const start = Date.now();
  let seen = await lookOnce(page);
  let since = Date.now();
  while (Date.now() - since < SAME_FOR) {
    await page.waitForTimeout(100);
    const now = await lookOnce(page);
    const isReady = !now.isLoading && now.controls.length > 0;
    const limit = isReady ? MOVING_FOR : LOADING_FOR;
    if (Date.now() - start > limit) return now;
    if (!isReady || JSON.stringify(now) !== JSON.stringify(seen)) since = Date.now();
    seen = now;
  }
  return seen;
}

export const summaryOf = ({ texts }: Look) => texts.join(' | ').slice(0, 300);
