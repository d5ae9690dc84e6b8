import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { MinimisedRestPanel } from './MinimisedRestPanel';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('each rest after a set reports its end once', () => {
  const onRestAfterSetCompleted = jest.fn();
  const root = createRoot(document.createElement('div'));
  const reportsAt = (second: number, displayedRestAfterSet = true) => {
    act(() =>
      root.render(
        <MinimisedRestPanel
          restInProgress
          timeToDisplay=""
          fill={0}
          currentRestWithWeightTracker={second}
          totalRestWithWeightTracker={60}
          {...{ displayedRestAfterSet, onRestAfterSetCompleted }}
        />,
      ),
    );
    return onRestAfterSetCompleted.mock.calls.length;
  };

  expect([58, 59, 60, 61].map((second) => reportsAt(second))).toEqual([0, 0, 1, 1]);
  // The rest grows: it is still the same one.
  expect([30, 60].map((second) => reportsAt(second))).toEqual([1, 1]);
  expect(reportsAt(60, false)).toBe(1);
  expect(reportsAt(60)).toBe(2);
});
