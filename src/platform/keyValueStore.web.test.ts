import { keyValueStore } from './keyValueStore';

test('a browser that refuses to store keeps values for as long as the page is open', async () => {
  await keyValueStore.setItem('token', 'old');
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });

  await expect(keyValueStore.keepItem('token', 'new')).rejects.toThrow('full');
  expect(await keyValueStore.getItem('token')).toBe('old');

  await keyValueStore.setItem('token', 'new');
  expect(await keyValueStore.getItem('token')).toBe('new');

  await keyValueStore.multiRemove(['token', 'unknown']);
  expect(await keyValueStore.getItem('token')).toBeNull();
});
