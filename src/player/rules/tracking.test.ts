import { userGuideLoaded } from '@/programs/state/userGuide';
import type { UserGuide } from '@/programs/types';
import { aWorkout, plain } from '../testing/aWorkout';
import { runPlayer } from '../testing/runPlayer';
import { totalsOf } from './tracking';

test('pounds count as kilograms, sets without a weight only with their reps', () => {
  const sets = [
    { reps: 10, weight: '22', metric: 'lbs' as const },
    { reps: 10, weight: '22', metric: 'lbs' as const },
    { reps: 8 },
  ];
  expect(totalsOf(sets)).toEqual({ reps: 28, weight: 200 });
});

test.each([true, false])(
  'her program is named, and whether the workout belongs to it: %s',
  (isGuide) => {
    const p = runPlayer(aWorkout(plain('A')), { isGuide });
    p.store.dispatch(userGuideLoaded({ guide: { name: 'Caldra It' } } as UserGuide));
    p.walkTo('A1');
    expect(
      p.told.findLast(({ event, props }) => event === 'Exercise Started' && props?.['Guide Name']),
    ).toMatchObject({
      props: { 'Guide Name': 'CALDRA_IT', 'Circuit Guide': isGuide, 'Exercise Name': 'A' },
    });
  },
);

test('a completion that is told three times within a moment is sent twice', () => {
  const p = runPlayer(aWorkout(plain('A')));
  p.walk();
  const told = () =>
    p.told.filter(({ event, props }) => event === 'Workout Complete' && props?.['Total Sets']);
  for (let time = 0; time < 3; time++) p.finished[0]?.onWorkoutComplete?.();
  expect(told()).toHaveLength(1);
  p.time.pass(250);
  expect(told()).toHaveLength(2);
  expect(told()[0]?.props).toMatchObject({
    'Rep Count': 10,
    'Manually Marked As Complete': 'Workout Complete',
  });
});
