import { healthStore } from './healthStore';

jest.mock('@kingstinct/react-native-healthkit', () => {
  throw new Error('No health store');
});

test('a phone without a health store refuses like one whose member says no', async () => {
  const asked = healthStore.requestPermissions([], []);
  await expect(asked).rejects.toThrow('No health store');
});
