/*
 * Renders RaisedTextInput in several states and checks which control stands at its right, told by
 * the aria-labels in the output.
 */
import { act, type ComponentProps } from 'react';
import { createRoot } from 'react-dom/client';
import { RaisedTextInput } from './RaisedTextInput';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const onClearText = () => {};

// The last column lists every label expected, in page order. An extra control therefore fails a
// case just as a missing one does, as when the cross stays beside the spinner.
test.each<[string, ComponentProps<typeof RaisedTextInput>, string[]]>([
  ['a text', { value: 'row', onClearText }, ['Clear']],
  ['no text', { value: '', onClearText }, []],
  ['no text, with the cross asked for', { value: '', onClearText, showClearIcon: true }, ['Clear']],
  ['nothing that clears it', { value: 'row', showClearIcon: true }, []],
  ['a search that runs', { value: 'row', onClearText, loading: true }, ['Loading']],
])('a raised field with %s', (_state, props, controls) => {
  const page = document.createElement('div');
  const root = createRoot(page);
  act(() => root.render(<RaisedTextInput {...props} />));
  const labels = [...page.querySelectorAll('[aria-label]')].map((part) =>
    part.getAttribute('aria-label'),
  );
  expect(labels).toEqual(controls);
  act(() => root.unmount());
});
