/*
 * Drives the hook through an empty screen with a fake clock, to pin down how long the close button
 * stays and how one tap differs from two quick ones.
 */
import { act } from 'react';
import { showScreen } from '@/testing/showScreen';
import { useCloseButton } from './useCloseButton';

jest.useFakeTimers();
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('the close button goes with the start of the video, and a single tap brings it back for a while', async () => {
  let button = {} as ReturnType<typeof useCloseButton>;
  await showScreen(() => {
    button = useCloseButton(true);
    return null;
  }, undefined);
  const tap = () => act(() => button.onVideoPressed());

  act(() => button.onPlayingChange());
  await wait(2790);
  expect(button.isShown).toBe(true);
  await wait(20);
  expect(button.isShown).toBe(false);

  // The second tap comes 200 ms after the first, and the pair leaves the button hidden.
  tap();
  await wait(200);
  tap();
  await wait(400);
  expect(button.isShown).toBe(false);

  tap();
  await wait(510);
  expect(button.isShown).toBe(true);
  await wait(2970);
  expect(button.isShown).toBe(true);
  await wait(40);
  expect(button.isShown).toBe(false);
});
