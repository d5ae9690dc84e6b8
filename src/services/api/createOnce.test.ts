import { createOnce } from './createOnce';
import { tokenStore } from './tokenStore';

test('what she sent without an answer is looked for when she tries again, but not when the next member does', async () => {
  const find = jest.fn().mockResolvedValue(undefined);
  const create = jest.fn().mockResolvedValue([new Error('The connection broke off'), null]);
  const tryAgain = async () => {
    find.mockClear();
    await createOnce('a comment', create, find);
    return find.mock.calls.length;
  };
  await tryAgain();
  // Before she sends it again, and after that.
  expect(await tryAgain()).toBe(2);
  await tokenStore.endSession([]);
  expect(await tryAgain()).toBe(1);
});
