import { actionsQueueReducer, addToActionQueue, removeFromQueue } from './actionsQueue';

test('an entry that was saved and restored can still leave the queue', () => {
  const [first, second] = [{ send: 'note' }, { send: 'weight' }];
  const queue = [first, second].map(addToActionQueue).reduce(actionsQueueReducer, []);
  expect(queue).toEqual([first, second]);
  expect(actionsQueueReducer(queue, removeFromQueue({ ...first }))).toEqual([second]);
});
