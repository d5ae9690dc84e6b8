import { takeTurn } from './takeTurn';

test('each begins when the one before has ended, but for those that left the queue', () => {
  const begun: string[] = [];
  const [endQuestion, endWaiting, endSpinner] = ['question', 'waiting', 'spinner'].map((name) =>
    takeTurn(() => begun.push(name)),
  );
  expect(begun).toEqual(['question']);
  endWaiting?.();
  endQuestion?.();
  expect(begun).toEqual(['question', 'spinner']);
  endSpinner?.();
  takeTurn(() => begun.push('next'));
  expect(begun).toEqual(['question', 'spinner', 'next']);
});
