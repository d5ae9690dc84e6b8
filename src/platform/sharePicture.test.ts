import Share from 'react-native-share';
import { sharePictureTo } from './sharePicture';

jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { shareSingle: jest.fn() },
  Social: { Facebook: 'facebook', Instagram: 'instagram' },
}));
jest.mock('expo-file-system', () => ({
  File: class {
    base64 = async () => '/9j/';
  },
}));

test('Instagram on an iPhone gets the picture itself, since it takes a file for a video', async () => {
  await sharePictureTo('instagram', { address: 'file:///tmp/a.jpg' });
  expect(jest.mocked(Share.shareSingle).mock.lastCall?.[0]).toMatchObject({
    url: 'data:image/jpeg;base64,/9j/',
    social: 'instagram',
  });
});
