import { setItemAsync } from 'expo-secure-store';
import { secureStore } from './secureStore';

test('what an app that was removed left in the keychain is not found, and goes', async () => {
  await setItemAsync('CognitoToken', 'of the former app');
  expect(await secureStore.getItem('CognitoToken')).toBeNull();

  await secureStore.setItem('CognitoToken', 'new');
  expect(await secureStore.getItem('CognitoToken')).toBe('new');
  await secureStore.removeItem('CognitoToken');
  expect(await secureStore.getItem('CognitoToken')).toBeNull();
});
