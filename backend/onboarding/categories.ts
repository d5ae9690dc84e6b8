import { programs } from '../programs/programs';
import { recommendation } from './recommendations';

const category = (id: string, name: string, ids: number[], isDefault = false) => ({
  id,
  name,
  isDefault,
  programs: ids.map((program) => recommendation(program, program === 11)),
});

/** The programs by what they are for. The first category holds them all. */
export const categories = [
  category(
    'all',
    'All',
    programs.map(({ guide }) => guide.id),
    true,
  ),
  category('strength', 'Strength', [11, 20, 14]),
  category('home', 'At home', [12, 17]),
  category('running', 'Running', [13, 19]),
  category('pregnancy', 'Pregnancy & after', [15, 16, 18, 21]),
];
