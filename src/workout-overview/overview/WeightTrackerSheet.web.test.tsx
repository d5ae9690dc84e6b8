import { act, useState } from 'react';
import { showScreen } from '@/testing/showScreen.web';
import { fetchHistoryRequest } from '@/workout/api/exerciseHistory';
import type { Exercise } from '@/workout/types';
import { WeightTrackerSheet } from './WeightTrackerSheet';

jest.mock('@/workout/api/exerciseHistory');

const answers: Record<number, (hasFailed?: boolean) => void> = {};
jest.mocked(fetchHistoryRequest).mockImplementation(
  (exercise) => () =>
    new Promise((resolve) => {
      answers[exercise] = (hasFailed) =>
        resolve(
          hasFailed
            ? [new Error('No answer'), null]
            : [null, { data: { exercises: [], nextToken: null } }],
        );
    }),
);

test('a late history of another exercise leaves the one that is open as it is', async () => {
  let open: (exercise: Exercise) => void = () => {};
  const { page, leave } = await showScreen(() => {
    const [exercise, setExercise] = useState<Exercise>({ id: 1, name: 'Squat' });
    open = setExercise;
    return <WeightTrackerSheet opened={{ exercise }} />;
  }, undefined);
  const isLoading = () => page.querySelector('[aria-label="Loading"]') !== null;

  await act(async () => open({ id: 2, name: 'Lunge' }));
  expect(isLoading()).toBe(true);
  await act(async () => answers[2]?.());
  expect(isLoading()).toBe(false);
  await act(async () => answers[1]?.());
  expect(isLoading()).toBe(false);
  await leave();
});

test('only the server says that there are no entries', async () => {
  const { page, leave } = await showScreen(
    () => <WeightTrackerSheet opened={{ exercise: { id: 3, name: 'Row' } }} />,
    undefined,
  );
  await act(async () => answers[3]?.(true));
  expect(page.textContent).not.toContain('No entries');
  await act(async () => page.querySelector<HTMLElement>('[aria-label="Try again"]')?.click());
  await act(async () => answers[3]?.());
  expect(page.textContent).toContain('No entries');
  await leave();
});
