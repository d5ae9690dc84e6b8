import { act, type ComponentProps } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { ListItem } from './ListItem';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let root: Root;
afterEach(() => act(() => root.unmount()));

function show(props: ComponentProps<typeof ListItem>) {
  const page = document.createElement('div');
  const handlers = { onPress: jest.fn(), onImagePress: jest.fn(), onAdd: jest.fn() };
  root = createRoot(page);
  act(() =>
    root.render(<ListItem testID="row" itemTitle="Plank" showAddButton {...handlers} {...props} />),
  );
  const press = (selector: string) => {
    act(() => page.querySelector<HTMLElement>(selector)?.click());
    const called = Object.entries(handlers).flatMap(([name, { mock }]) =>
      mock.calls.length ? name : [],
    );
    for (const handler of Object.values(handlers)) handler.mockClear();
    return called;
  };
  return { page, press };
}

const row = '[role=link]';
const picture = '[aria-label=Plank]';
const addButton = '[aria-label=Add]';

test('row, picture and add button each report their own presses', () => {
  const { page, press } = show({});
  expect([row, picture, addButton].map(press)).toEqual([['onPress'], ['onImagePress'], ['onAdd']]);
  // An iPhone would not find the button in there.
  expect(page.querySelector(`${row} ${addButton}`)).toBeNull();
});

test('a disabled add button does nothing, the row still does', () => {
  const { press } = show({ addButtonDisabled: true });
  expect([addButton, row].map(press)).toEqual([[], ['onPress']]);
});

test('a disabled row says why and takes no press', () => {
  const { page, press } = show({ disabled: true, disabledText: '- Current Plan' });
  expect(page.textContent).toBe('Plank - Current Plan');
  expect(press(row)).toEqual([]);
});
