/*
 * Runs Input in a browser-like DOM inside a small form and checks when a result is reported and
 * when its error is shown, which are separate things. openForm renders the form and returns
 * functions that type, leave the field or set the value from outside. The form copies its latest
 * state into the seen record after each render, and isValid reads it from there. The error is read
 * from the page by its alert role.
 */
import { act, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { Input, type InputProps } from './Input';
import { VALIDATOR_TYPE } from './validate';

// Tells React that this environment supports act; without it, React warns about updates made
// through act.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const required = 'This field is required';
const short = 'Must be at least 3 characters long';

type Seen = { isValid?: boolean; setValue: (text: string) => void };

/** A screen with one field, which keeps the value and the last result, as forms do. */
function Form({ seen, ...props }: InputProps & { seen: Seen }) {
  const [value, setValue] = useState('');
  const [isValid, setValid] = useState<boolean>();
  // Has no dependency list, so it runs after every render and seen never keeps an outdated result.
  useEffect(() => {
    Object.assign(seen, { isValid, setValue });
  });
  // The props come last, so a case can replace any of the defaults above them.
  return (
    <Input
      value={value}
      onChangeText={setValue}
      validators={[VALIDATOR_TYPE.Required, VALIDATOR_TYPE.MinLength]}
      validatorConfig={{ minLength: 3 }}
      onValidationStatusChange={(result) => setValid(result.isValid)}
      {...props}
    />
  );
}

function openForm(props: InputProps = {}) {
  const seen: Seen = { setValue: () => {} };
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Form {...props} seen={seen} />));
  const field = page.querySelector('input') as HTMLInputElement;
  // React puts its own value setter on the input element to track changes. Calling the prototype's
  // setter goes around it, so the input event that follows counts as a real change and
  // onChangeText runs.
  const setText = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;

  return {
    type: (text: string) =>
      act(() => {
        setText?.call(field, text);
        field.dispatchEvent(new Event('input', { bubbles: true }));
      }),
    // React listens for focusout to call onBlur, since the native blur event does not bubble.
    leave: () => act(() => field.dispatchEvent(new FocusEvent('focusout', { bubbles: true }))),
    // Changes the value without an input event, as a date picker would, so the field's
    // onChangeText is not called.
    fill: (text: string) => act(() => seen.setValue(text)),
    error: () => page.querySelector('[role=alert]')?.textContent,
    isValid: () => seen.isValid,
  };
}

test('an untouched field is reported as invalid and shows no error', () => {
  const form = openForm();
  expect([form.isValid(), form.error()]).toEqual([false, undefined]);

  form.type('ab');
  expect([form.isValid(), form.error()]).toEqual([false, short]);
  form.type('abc');
  expect([form.isValid(), form.error()]).toEqual([true, undefined]);
  // Required comes first in the list of validators, so its message is the one shown for an empty
  // text.
  form.type('');
  expect(form.error()).toBe(required);
});

test('a forced field shows its error at once', () => {
  expect(openForm({ forceValidation: true }).error()).toBe(required);
});

test('a field that waits until it is left', () => {
  const form = openForm({ validateOnBlurOnly: true });
  form.type('ab');
  expect([form.isValid(), form.error()]).toEqual([false, undefined]);
  form.leave();
  expect(form.error()).toBe(short);
  // A valid result is shown while typing even in this mode, which clears the old error before the
  // field is left again.
  form.type('abc');
  expect(form.error()).toBeUndefined();
});

test.each([
  [false, undefined],
  [true, short],
])('a value from elsewhere, watched: %s', (validateOnExternalValueChange, error) => {
  // The first judgement after mounting does not count as a change from elsewhere, so even the
  // watched field starts without an error.
  const form = openForm({ validateOnExternalValueChange });
  expect(form.error()).toBeUndefined();
  form.fill('ab');
  expect(form.error()).toBe(error);
});

test("the screen's own error waits until the validators have none", () => {
  const form = openForm({ customValidationError: 'This name is taken' });
  form.type('ab');
  expect(form.error()).toBeUndefined();
  form.type('abc');
  expect(form.error()).toBe('This name is taken');
});
