import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated } from 'react-native';
import { WorkoutOverviewHeader } from './WorkoutOverviewHeader';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/savedFiles', () => ({ savedFileAddress: (path: string) => path }));
jest.mock('@/images/workout.png', () => ({ uri: 'https://media.example/of-the-app.png' }));

test.each([
  ['its own picture', { workout: { image: '/saved.jpg' } }, '/saved.jpg'],
  ['without one a picture of the app', { workout: {} }, 'https://media.example/of-the-app.png'],
  ['none while it loads', { workout: {}, isLoading: true }, null],
])('a saved workout shows %s', (_which, shown, picture) => {
  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <WorkoutOverviewHeader {...shown} overviewScrollY={new Animated.Value(0)} offline />,
    ),
  );
  expect(page.querySelector('img')?.getAttribute('src')).toBe(picture);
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
