import { openAuthSessionAsync } from 'expo-web-browser';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { returnAddress, visitHostedPage } from './hostedPage';

jest.mock('expo-web-browser');
jest.mock('./os', () => ({ isIos: false }));

test('where another app leads back first, the page is heard all the same', async () => {
  let lead = (_event: { url: string }) => {};
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_event, listener) => {
    lead = listener;
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
  const foreign = `${returnAddress}?state=theirs`;
  const own = `${returnAddress}?state=ours`;
  jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'success', url: foreign });

  const visit = visitHostedPage('https://id.example', (reached) => reached === own);
  for (const url of [foreign, own]) lead({ url });
  expect(await visit).toBe(own);
});

test('the next page waits until the last one has given way to the app', async () => {
  AppState.currentState = 'background';
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    change = listener as typeof change;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const open = jest.mocked(openAuthSessionAsync);
  open.mockReset().mockResolvedValue({ type: 'success', url: returnAddress });

  const visit = visitHostedPage('https://id.example/in', undefined, 'https://id.example/out');
  await new Promise(setImmediate);
  expect(open).toHaveBeenCalledTimes(1);
  change('active');
  expect(await visit).toBe(returnAddress);
  expect(open).toHaveBeenCalledTimes(2);
});
