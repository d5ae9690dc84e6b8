import { act } from 'react';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { createProgressItem } from './api/progressItems';
import { PersonalBests } from './personal-bests/PersonalBests';
import { MyProgressPhotosScreen } from './progress/MyProgressPhotosScreen';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/formFile', () => ({ formFile: async () => new Blob(['photo']) }));

/** The methods of the requests so far. */
let asked: string[];
const answerWith = (text: string) => {
  asked = [];
  globalThis.fetch = async (_address, { method = '' } = {}) => {
    asked.push(method);
    return {
      status: 200,
      ok: true,
      headers: new Headers(),
      text: async () => (method === 'POST' && !text ? '{"id":1}' : text),
    } as Response;
  };
};
const bests = (list: object[] | null) =>
  JSON.stringify({ data: { Events: { currentPersonalBestsForEnabledExercises: list } } });
const squat = { exercise_id: 1, exercise_name: 'Squat', weight: 60, reps: null, unit: 'kg' };

const showBests = () => showScreen(PersonalBests, undefined);
const showPhotos = () => showScreen(MyProgressPhotosScreen, undefined);

test.each([
  ['null for no personal bests', showBests, bests(null), /Start tracking your PB!/],
  ['a personal best without reps', showBests, bests([{ metadata: squat }]), /Squat60kg/],
  ['nothing for no photos', showPhotos, '', /No progress photos have been uploaded/],
])('%s', async (_gap, show, answer, words) => {
  answerWith(answer);
  const { page, leave } = await show();
  await act(async () => {});
  expect(page.textContent).toMatch(words);
  leave();
});

test('her first photo is logged although no list of others came', async () => {
  answerWith('');
  const metadata = { date: 1, weight_value: '', weight_unit: 'kg' as const, notes: '' };
  const photo = { url: 'file:///a.jpg', filename: 'a.jpg', type: 'image/jpeg', metadata };
  const [error] = await store.dispatch(createProgressItem(photo));
  expect(error).toBeNull();
  expect(asked).toEqual(['GET', 'POST', 'PATCH']);
});
