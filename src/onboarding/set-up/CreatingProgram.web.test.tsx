import { act } from 'react';
import { showScreen } from '@/testing/showScreen.web';
import { CreatingProgram } from './CreatingProgram';

jest.mock('./greetings', () => ({ greetingOf: () => 1 }));
jest.mock('@/platform/LoopingVideo', () => ({ LoopingVideo: () => null }));
jest.mock('@/platform/VectorAnimation', () => ({ VectorAnimation: () => null }));
jest.useFakeTimers();

test.each([
  ['before her program is drawn keeps her from her week', 1100, []],
  ['while it is drawn changes nothing', 1300, [['Dashboard']]],
])('going back %s', async (_what, time, moves) => {
  const { navigation, leave } = await showScreen(CreatingProgram, undefined);
  await act(() => jest.advanceTimersByTimeAsync(time));
  leave();
  await jest.advanceTimersByTimeAsync(3000);
  expect(navigation.navigate.mock.calls).toEqual(moves);
});
