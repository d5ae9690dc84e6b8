import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated } from 'react-native';
import { WorkoutOverviewHeader } from './WorkoutOverviewHeader';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/savedFiles', () => ({ savedFileAddress: (path: string) => path }));
jest.mock('@/images/workout.png', () => ({ uri: 'https://media.example/of-the-app.png' }));

test.each([
  ['its own picture', '/saved.jpg'],
  ['without one a picture of the app', undefined],
])('a saved workout shows %s', (_which, image) => {
  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <WorkoutOverviewHeader workout={{ image }} overviewScrollY={new Animated.Value(0)} offline />,
    ),
  );
  expect(page.innerHTML).toContain(image ?? 'of-the-app.png');
});

test('a header that has faded away takes no touches', () => {
  const scrollY = new Animated.Value(0);
  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <WorkoutOverviewHeader workout={{}} overviewScrollY={scrollY} displayFavouriteIcon />,
    ),
  );
  expect(page.querySelector('[role=button]')).not.toBeNull();
  act(() => scrollY.setValue(5000));
  expect(page.querySelector('[role=button]')).toBeNull();
});
