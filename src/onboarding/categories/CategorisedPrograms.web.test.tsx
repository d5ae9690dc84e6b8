import { act } from 'react';
import type { Guide } from '@/programs/types';
import { showScreen } from '@/testing/showScreen.web';
import { getProgramCategories, getProgramCategory } from '../api/programCategories';
import { CategorisedPrograms } from './CategorisedPrograms';

jest.mock('../api/programCategories');

const guide = { id: 7, name: 'Strong', trainer: { first_name: 'Ada' } } as Guide;
const program = { id: '7', isPopular: false, data: guide };

beforeEach(() => {
  jest.mocked(getProgramCategories).mockResolvedValue([
    { id: 'all', name: 'All', isDefault: true },
    { id: 'home', name: 'At home', isDefault: false },
  ]);
  jest
    .mocked(getProgramCategory)
    .mockReset()
    .mockImplementation(async (id) => ({ id, name: '', isDefault: false, programs: [program] }));
});

const press = (page: HTMLElement, name: string) =>
  act(async () => {
    const texts = [...page.querySelectorAll<HTMLElement>('[role=button], [role=link]')];
    texts.find(({ textContent }) => textContent?.includes(name))?.click();
  });

test('a second press on a category leads back to all programs', async () => {
  const { page } = await showScreen(CategorisedPrograms, undefined);
  await press(page, 'At home');
  await press(page, 'At home');
  const asked = jest.mocked(getProgramCategory).mock.calls.map(([id]) => id);
  expect(asked).toEqual(['all', 'home', 'all']);
});

test.each([
  [{ fromSignup: true }, 'OnboardingProgramOverview', { program, fromSignup: true }],
  [{ explore: true }, 'ChooseProgram', { guide, explore: true, changePlan: false }],
  [undefined, 'ChooseProgram', { guide, explore: false, changePlan: true }],
])('opened with %o a program leads to %s', async (params, route, given) => {
  const { page, navigation } = await showScreen(CategorisedPrograms, params);
  await press(page, 'Strong');
  expect(navigation.navigate).toHaveBeenCalledWith(route, expect.objectContaining(given));
});
