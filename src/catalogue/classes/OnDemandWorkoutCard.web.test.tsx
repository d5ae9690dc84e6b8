/*
 * Renders the card into a DOM page and presses its heart, to make sure that the card itself is not
 * pressed along with it.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { OnDemandWorkoutCard } from './OnDemandWorkoutCard';

// React warns about `act` when this flag is not set.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('the heart changes the favourite without opening the class', () => {
  const workout = { name: 'Cardio Party' };
  const [onPress, toggleFavourite] = [jest.fn(), jest.fn()];
  const page = document.createElement('div');
  const root = createRoot(page);
  act(() =>
    root.render(<OnDemandWorkoutCard isFavourite {...{ workout, onPress, toggleFavourite }} />),
  );

  // This label belongs to a card that is already a favourite, hence the expected false.
  const heart = '[aria-label="Remove from favourites"]';
  act(() => page.querySelector<HTMLElement>(heart)?.click());
  expect(toggleFavourite).toHaveBeenCalledWith(workout, false);
  expect(onPress).not.toHaveBeenCalled();
  // An iPhone would not find the heart in there.
  expect(page.querySelector(`[role=link] ${heart}`)).toBeNull();
  act(() => root.unmount());
});
