import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { keyValueStore } from '@/platform/keyValueStore';
import { askForReview } from '@/platform/storeReview';
import { useRateApp } from './useRateApp';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

jest.mock('@/platform/keyValueStore');
jest.mock('@/platform/storeReview', () => ({ askForReview: jest.fn() }));
jest.mock('@/services/customerData/TrackingServices', () => ({
  TrackingServices: { Mparticle: { logPopupOptionSelected: jest.fn() } },
}));
const mockPhone = { isIos: false };
jest.mock('@/platform/os', () => ({
  get isIos() {
    return mockPhone.isIos;
  },
}));

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

let prompt: ReturnType<typeof useRateApp>;
function Host() {
  prompt = useRateApp(2000, true);
  return null;
}

/** Two seconds after a workout, on a phone that has `asked` or not. */
async function afterWorkout({ isIos = false, asked = null as string | null, isDone = true }) {
  jest.useFakeTimers();
  mockPhone.isIos = isIos;
  jest.mocked(keyValueStore.getItem).mockResolvedValue(asked);
  jest.mocked(keyValueStore.setItem).mockReset().mockResolvedValue();
  jest.mocked(askForReview).mockReset().mockResolvedValue(isDone);
  await act(async () => createRoot(document.createElement('div')).render(<Host />));
  await wait(2000);
}

test.each([
  ['an iPhone asks by itself', { isIos: true }, false, 1],
  ['an iPhone that cannot shows the question', { isIos: true, isDone: false }, true, 1],
  ['others show the question first', {}, true, 0],
  ['nobody is asked twice', { asked: 'yes' }, false, 0],
])('%s', async (_name, phone, isVisible, requests) => {
  await afterWorkout(phone);
  expect(prompt.isVisible).toBe(isVisible);
  expect(askForReview).toHaveBeenCalledTimes(requests);
});

test('her answer is remembered, and a yes leads to the store', async () => {
  await afterWorkout({});
  act(() => prompt.confirm());
  expect(prompt.isVisible).toBe(false);
  expect(keyValueStore.setItem).toHaveBeenCalledWith('askedUserToRateApp', 'true');
  await wait(300);
  expect(askForReview).toHaveBeenCalledTimes(1);
});
