import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { AppText } from '@/design/text';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { ErrorBoundary } from './ErrorBoundary';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let isBroken = true;
function Meals() {
  if (isBroken) throw new Error('No meals');
  return <AppText text="Soup" />;
}

test('what throws is reported and replaced, and can be drawn again', () => {
  const reports = hearOutsideCalls('error reports');
  jest.spyOn(console, 'error').mockImplementation();
  let tryAgain = () => {};

  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <>
        <AppText text="Beside it" />
        <ErrorBoundary
          name="Meals"
          fallback={(retry) => {
            tryAgain = retry;
            return <AppText text="Try again" />;
          }}
        >
          <Meals />
        </ErrorBoundary>
      </>,
    ),
  );
  expect(page.textContent).toBe('Beside itTry again');
  expect(JSON.stringify(reports)).toContain('No meals');

  isBroken = false;
  act(tryAgain);
  expect(page.textContent).toBe('Beside itSoup');
});
