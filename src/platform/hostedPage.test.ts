import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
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
