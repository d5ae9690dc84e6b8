/*
 * Checks the two choices that `introPage` makes: the button label, which depends on a page and the
 * one after it, and the header and body, which depend on the kind of page and on what data came
 * with it.
 */
import type { WorkoutIntroScreen } from '../api/fetchWorkoutScreens';
import { introPage } from './introPage';

/**
 * The fields given last win, so a case names only what differs from a plain page.
 */
const page = (type: string, fields: Partial<WorkoutIntroScreen> = {}): WorkoutIntroScreen => ({
  type,
  title: 'Title',
  subtitle: 'Subtitle',
  content: 'Text',
  ...fields,
});
const rpe = { type: 'cardio', title: 'Effort', description: 'Scale', imageUrl: 'effort.jpg' };

// Each case pairs the kinds of page, in order, with the label expected at each place.
test.each([
  [
    ['custom', 'rpe', 'how-to'],
    ['Next', 'View movements', 'Start Workout'],
  ],
  [
    ['how-to', 'how-to'],
    ['Next', 'Start Workout'],
  ],
])('the buttons of %j', (types, labels) => {
  const screens = types.map((type) => page(type));
  expect(screens.map((_, place) => introPage(screens, place)?.label)).toEqual(labels);
});

test.each([
  [
    'an explanation of effort',
    page('rpe', { rpe }),
    { title: undefined, image: 'effort.jpg', body: { title: 'Effort', html: 'Scale' } },
  ],
  [
    'one that did not come',
    page('rpe'),
    { title: 'Title', image: 'workout.jpg', body: { title: 'Subtitle', html: 'Text' } },
  ],
  [
    'a movement',
    page('how-to', { imageUrl: 'hill.jpg' }),
    { title: undefined, image: 'hill.jpg', body: { title: 'Subtitle', html: 'Text' } },
  ],
])('%s', (_what, screen, { body, ...header }) => {
  // The rest pattern gathers `title` and `image` into the expected header. The match passes over
  // fields that are not named, such as the label or the height.
  expect(introPage([screen], 0, 'workout.jpg')).toMatchObject({ header, body });
});
