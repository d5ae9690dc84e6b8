import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { TextInput } from './legacy/TextInput';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test.each([
  [{ placeholder: 'Email' }, 'Email'],
  [{ placeholder: 'Email', title: 'Your address' }, 'Your address'],
])('a filled field keeps its name: %j', (props, name) => {
  const page = document.createElement('div');
  const root = createRoot(page);
  act(() => root.render(<TextInput {...props} value="mara@example.com" />));
  expect(page.querySelector('input')?.getAttribute('aria-label')).toBe(name);
  act(() => root.unmount());
});
