import type { ContentSection } from '@/content/types';
import { alert } from '@/platform/alert';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import {
  fetchWorkoutTabV2Categories,
  fetchWorkoutTabV2Category,
  fetchWorkoutTabV2Tag,
  type WorkoutTabCategory,
  type WorkoutTabTag,
} from '../api/workoutsTab';
import { closedTab, contentOf, openWorkoutsTab, type WorkoutsTab } from './workoutsTab';

jest.mock('../api/workoutsTab');
jest.mock('@/platform/alert');

const section = (title: string): ContentSection => ({ title, isEnabled: true });
const yoga: WorkoutTabTag = { id: 'yoga', name: 'Yoga', sections: [section('Flows')] };
const barre: WorkoutTabTag = { id: 'barre', name: 'Barre', sections: [section('Pliés')] };
const classes: WorkoutTabCategory = {
  id: 'classes',
  name: 'Classes',
  tags: [yoga, { ...barre, isDefault: true }].map(({ sections: _sections, ...tag }) => tag),
  sections: [section('All classes')],
};
const programs = { id: 'programs', name: 'Programs', sections: [section('Plans')] };

test.each<[string, Partial<WorkoutsTab>, string]>([
  ['a tag', { category: classes, tag: yoga }, 'Flows'],
  ['a category without tags', { category: programs }, 'Plans'],
  [
    'a category whose first tag is missing',
    { category: classes, missingTag: 'barre' },
    'All classes',
  ],
  ['a tag without sections', { category: programs, tag: { ...yoga, sections: null } }, ''],
  [
    'nothing that could be shown',
    { category: { ...classes, sections: [] }, missingTag: 'barre' },
    'failed',
  ],
  ['no category', {}, 'failed'],
  ['a tag on its way', { category: classes, tag: yoga, loadingTag: 'barre' }, 'loading'],
])('with %s', (_what, changes, expected) => {
  const content = contentOf({ ...closedTab, isLoadingCategories: false, ...changes });
  const shown = typeof content === 'string' ? content : content.map(({ title }) => title).join();
  expect(shown).toBe(expected);
});

/** Calls that wait until the test answers them. */
function waitingCalls(call: unknown) {
  const waiting: ((answer: unknown) => void)[] = [];
  (call as jest.Mock).mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  return async (answer: unknown) => {
    waiting.shift()?.(answer);
    await new Promise(process.nextTick);
  };
}

test('what she opens last is shown, once it is there', async () => {
  const log = jest.spyOn(TrackingServices.Mparticle, 'logScreenEvent').mockResolvedValue();
  const views = () =>
    log.mock.calls.splice(0).map(([, names]) => Object.values(names ?? {}).join('/'));
  const answerCategories = waitingCalls(fetchWorkoutTabV2Categories);
  const answerCategory = waitingCalls(fetchWorkoutTabV2Category);
  const answerTag = waitingCalls(fetchWorkoutTabV2Tag);
  let tab = closedTab;
  const { loadCategories, openCategory, openTag } = openWorkoutsTab((changed) => {
    tab = changed;
  });

  loadCategories();
  await answerCategories([classes, programs]);
  await answerCategory(classes);
  await answerTag(barre);
  expect(tab.tag).toBe(barre);
  expect(views()).toEqual(['Classes/Barre']);

  openTag('yoga', true);
  openTag('yoga', true);
  expect(fetchWorkoutTabV2Tag).toHaveBeenCalledTimes(2);
  openCategory('programs', true);
  await answerCategory(programs);
  await answerTag(yoga);
  expect(contentOf(tab)).toEqual(programs.sections);
  expect(views()).toEqual(['Programs/']);

  openCategory('classes', true);
  await answerCategory(null);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(contentOf(tab)).toEqual(programs.sections);

  // Its tags have been here before.
  openCategory('classes', true);
  await answerCategory(classes);
  openTag('yoga', true);
  await new Promise(process.nextTick);
  expect(tab.tag).toBe(yoga);
  expect(fetchWorkoutTabV2Tag).toHaveBeenCalledTimes(2);
  expect(views()).toEqual(['Classes/Barre', 'Classes/Barre', 'Classes/Yoga']);

  openTag('missing', true);
  openCategory('programs', true);
  await answerTag(null);
  expect(alert).toHaveBeenCalledTimes(1);
});
