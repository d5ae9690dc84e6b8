import { aSlotOf } from '@/workout/testing/aSlot';
import { exerciseCues } from './exerciseCues';

const lookup = { groups: [], exerciseIdToGroup: {}, exerciseIdToPosition: { 1: 0, 2: 1 } };
const sets = [{ reps: 12 }, { reps: 10 }];

test.each([
  ['WORKOUT', { exercise_type: 'DROPSET' }, 'jumpsquat 2sets 12reps dropset'],
  ['TABATA', { sets: [{ time: 20 }] }, 'jumpsquat 20seconds'],
  ['LADDERS', { exercise_type: 'SUPERSET' }, 'jumpsquat 2sets 12reps'],
  ['LADDERS', { exercise_type: 'SUPERSET', id: 2 }, 'jumpsquat 2sets'],
])('%s with %j', (grouping_type, change, clips) => {
  const slot = aSlotOf(grouping_type, {}, { sets, ...change });
  const exercise = { id: 5, name: 'Jump Squat' };
  const said = exerciseCues({ slot, exercise, slug: 'audio', backToBackLookup: lookup });
  expect(said.join(' ')).toBe(
    clips
      .split(' ')
      .map((clip) => `audio${clip === 'jumpsquat' ? 'exercise' : ''}${clip}`)
      .join(' '),
  );
});
