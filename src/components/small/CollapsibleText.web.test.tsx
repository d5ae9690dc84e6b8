import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { CollapsibleText } from './CollapsibleText';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

function show(text: string, onDescriptionExpanded?: () => void) {
  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <CollapsibleText text={text} noHtmlContent {...{ onDescriptionExpanded }} />,
    ),
  );
  return {
    text: () => page.textContent?.replaceAll('\u00a0', ' '),
    pressLink: () => act(() => page.querySelector<HTMLElement>('[role=link]')?.click()),
  };
}

test('only a text longer than its limit folds', () => {
  expect(show('a'.repeat(370)).text()).toBe('a'.repeat(370));
  expect(show('a'.repeat(371)).text()).toBe(`${'a'.repeat(370)}...Read More`);
});

test('the link unfolds and folds; unfolding is reported', () => {
  const onExpanded = jest.fn();
  const { text, pressLink } = show('a'.repeat(400), onExpanded);

  pressLink();
  expect(text()).toBe(`${'a'.repeat(400)} Read Less`);
  pressLink();
  expect(text()).toContain('...Read More');
  expect(onExpanded).toHaveBeenCalledTimes(1);
  pressLink();
  expect(onExpanded).toHaveBeenCalledTimes(2);
});
