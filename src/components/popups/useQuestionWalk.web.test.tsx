import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { useQuestionWalk } from './useQuestionWalk';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const questions = [{ id: 1 }, { id: 2, key: 'moveGuideWorkout' }];
const onCompleted = jest.fn();
let walk: ReturnType<typeof useQuestionWalk<(typeof questions)[number], boolean>>;

function Questions() {
  const current = useQuestionWalk<(typeof questions)[number], boolean>(questions, onCompleted);
  useEffect(() => {
    walk = current;
  });
  return null;
}

test('all answers come together after the last question, and a new walk begins with the first', () => {
  act(() => createRoot(document.createElement('div')).render(<Questions />));
  act(() => walk.goOn());
  expect(walk.question?.id).toBe(1);

  act(() => walk.goOn(true));
  act(() => walk.choose(true));
  act(() => walk.choose(false));
  expect(onCompleted).not.toHaveBeenCalled();
  act(() => walk.goOn());
  expect(onCompleted.mock.calls).toEqual([[{ 1: true, moveGuideWorkout: false }]]);

  act(() => walk.restart());
  expect([walk.question?.id, walk.answer]).toEqual([1, undefined]);
});
