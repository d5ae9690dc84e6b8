import { handOver, takeOver } from './handOver';

test('a screen gets what its text stands for, as often as it is drawn', () => {
  const choose = jest.fn();
  const text = handOver({ choose });
  takeOver(text)?.choose();
  takeOver(text)?.choose();
  expect(choose).toHaveBeenCalledTimes(2);

  expect(takeOver(undefined)).toBeUndefined();
  expect(takeOver('made up in a link')).toBeUndefined();
});
