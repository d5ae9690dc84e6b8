import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { DatePicker } from './DatePicker';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
afterEach(() => jest.useRealTimers());

const press = (text: string) => {
  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button], [role=radio]')];
  act(() => buttons.find((button) => button.textContent === text)?.click());
};

test.each([
  ['through a shorter month', new Date(2001, 0, 31), ['February', 'March'], new Date(2001, 2, 31)],
  ['to a shorter month', new Date(2001, 0, 31), ['February'], new Date(2001, 1, 28)],
  [
    'through a year without a leap day',
    new Date(2004, 1, 29),
    ['2005', '2008'],
    new Date(2008, 1, 29),
  ],
  [
    'by way of a day to come',
    new Date(2027, 0, 10),
    ['March', '24', '2026'],
    new Date(2026, 2, 24),
  ],
  ['to a day to come', new Date(2027, 0, 10), ['11'], undefined],
])('the wheels turn %s', (_way, date, turns, picked) => {
  jest.useFakeTimers({ now: new Date(2027, 0, 10, 12) });
  const onConfirm = jest.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  act(() => root.render(<DatePicker date={date} onConfirm={onConfirm} onCancel={() => {}} />));
  for (const turn of [...turns, 'Confirm']) press(turn);
  expect(onConfirm.mock.lastCall?.[0]).toEqual(picked);
  act(() => root.unmount());
});
