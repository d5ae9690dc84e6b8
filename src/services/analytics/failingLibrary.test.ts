import { api } from '@/services/api/clients';

jest.mock('@/constants/settings', () => {
  const { settings } = jest.requireActual('@/constants/settings');
  return { settings: { ...settings, MIXPANEL_TOKEN: 'a token' } };
});
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: class {
    track() {
      throw new Error('The library is broken');
    }
  },
}));

test('an analytics library that throws makes no failure of a success', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const body = JSON.stringify({ id: 7, event_tracking: [{ event_name: 'Seen' }] });
  globalThis.fetch = jest.fn().mockResolvedValue({
    status: 200,
    headers: new Headers(),
    text: async () => body,
  });
  const [error, response] = await api.fetch('/meals/7/');
  expect(warn).toHaveBeenCalled();
  expect(error).toBeNull();
  expect(response?.data).toEqual({ id: 7 });
});
