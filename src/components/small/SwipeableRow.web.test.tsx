import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { SwipeableRow } from './SwipeableRow';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/useScreenReader', () => ({ useScreenReader: () => true }));

test('with a screen reader the actions of a row are on show', () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  act(() =>
    root.render(
      <SwipeableRow
        hasActions
        renderItem={() => <View />}
        renderActionItems={() => <View role="button" />}
      />,
    ),
  );
  const button = page.querySelector('[role=button]');
  expect(button).not.toBeNull();
  expect(button?.closest('[style*="opacity: 0"]')).toBeNull();
  act(() => root.unmount());
});
