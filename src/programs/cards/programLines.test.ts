import type { Guide } from '../types';
import { programLines } from './programLines';

const [derud, nevra] = ['Derud', 'Nevra'].map((first_name, id) => ({
  id,
  first_name,
  last_name: '',
  image_profile: null,
  image_onboarding: null,
}));

test.each<[string, Partial<Guide>, string]>([
  [
    'from the first to the last that is offered',
    { difficulty_mapping: { ADVANCED: [], EXPERT: null, BEGINNER: [], INTERMEDIATE: [] } },
    'with Derud | Beginner - Advanced',
  ],
  ['one alone', { difficulty_mapping: { ALL_LEVELS: [] } }, 'with Derud | All levels'],
  ['without a mapping', {}, 'with Derud | Beginner'],
  [
    'its own list first',
    { difficulties: ['EXPERT'], difficulty_mapping: {} },
    'with Derud | Expert',
  ],
  ['an empty list', { difficulties: [] }, 'with Derud'],
  ['two trainers', { difficulties: [], secondary_trainer: nevra }, 'with Derud & Nevra'],
])('difficulties on a card: %s', (_what, program, line) => {
  expect(programLines({ trainer: derud, ...program }).main).toBe(line);
});

test('what a program does not tell is left out', () => {
  const program = { program_duration: 12, program_frequency: '3-5', time_per_workout: 40 };
  expect(programLines(program)).toMatchObject({
    weeks: '12 weeks',
    sub: '3-5 sessions per week | 40 mins',
  });
  expect(programLines({ time_per_workout: 40 })).toMatchObject({ weeks: '', sub: '40 mins' });
});
