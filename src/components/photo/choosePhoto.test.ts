/*
 * Drives `choosePhoto` from the chosen source to a saved photo or null, with the picker, the image
 * editor, the alert and the loader of the frame replaced by mocks. `inGallery` prepares the picker
 * and the editor for the same picture, and a test then overrides what should fail. The frame is
 * never drawn, so the tests follow it through `activeFrame`.
 */
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { alert } from '@/platform/alert';
import { tokenStore } from '@/services/api/tokenStore';
import { activeFrame } from './activeFrame';
import { choosePhoto } from './choosePhoto';
import { loadPhotoFrame } from './loadPhotoFrame';

jest.mock('./loadPhotoFrame', () => ({ loadPhotoFrame: jest.fn(async () => () => null) }));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));
/**
 * Jest lifts `jest.mock` above this line and lets a factory refer to outer variables only if their
 * names begin with `mock`. The factory calls it within an arrow function, because it has no value
 * yet when it is lifted.
 */
const mockManipulate = jest.fn();
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: () => mockManipulate() },
  SaveFormat: { JPEG: 'jpeg' },
}));

/** Keeps the size that it is given, as the phone's own would. */
const editor = (size: { width: number; height: number }) => ({
  crop: (area: typeof size) => editor(area),
  // Changes the very object that `renderAsync` spreads, so the saved file reports the new size.
  resize: (wish: typeof size) => Object.assign(size, wish),
  renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///cache/1.jpg', ...size }) }),
});

type Picture = { fileName?: string | null; mimeType?: string; width?: number; height?: number };

/**
 * The defaults stand in only for undefined, so a `fileName` of null reaches the code as null.
 */
const inGallery = ({ width = 4000, height = 3000, ...picture }: Picture) => {
  const asset = { uri: 'file:///1', width, height, ...picture };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  mockManipulate.mockReturnValue(editor({ width, height }));
};

// Some tests count the alerts, so those of earlier tests must not add up.
beforeEach(() => jest.mocked(alert).mockClear());

// The columns are the picture, the expected file name and whether it was HEIC. That has to be seen
// from the name alone in the second row, and from the type alone in the fourth.
test.each<[Picture, string, boolean]>([
  [{ fileName: 'Cake.PNG', mimeType: 'image/png' }, 'Cake.jpg', false],
  [{ fileName: 'IMG_0042.HEIC' }, 'IMG_0042.jpg', true],
  [{ fileName: 'photo.heic' }, 'photo.jpg', true],
  [{ fileName: null, mimeType: 'image/heif' }, '1.jpg', true],
  [{ fileName: 'Theirs.webp', width: 600, height: 400 }, 'Theirs.jpg', false],
])('%j becomes %s', async (picture, filename, wasHeic) => {
  inGallery(picture);
  // 4000 by 3000 is divided by 4 to fit within 1000 by 1000. 600 by 400 fits already and must not
  // be enlarged.
  const size = picture.width ? { width: 600, height: 400 } : { width: 1000, height: 750 };
  expect(await choosePhoto('gallery', { within: { width: 1000, height: 1000 } })).toEqual({
    image: 'file:///cache/1.jpg',
    type: 'image/jpeg',
    filename,
    wasHeic,
    ...size,
  });
});

test('she is told where to allow the camera, once she has refused it', async () => {
  // Refused once only, so the permission is granted again afterwards.
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  expect(await choosePhoto('camera', {})).toBeNull();
  expect(launchCameraAsync).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith(
    'Error while picking the image',
    'You need to grant Rivazuru application camera related permissions!\n You can do that by going here:\n\n Settings > Privacy',
  );
});

test('a picture that the phone cannot read is an error, a change of mind is none', async () => {
  inGallery({});
  mockManipulate.mockReturnValue({ renderAsync: () => Promise.reject(new Error('damaged')) });
  expect(await choosePhoto('gallery', {})).toBeNull();
  expect(jest.mocked(alert).mock.calls).toEqual([
    ['Error', 'We are experiencing issues at the moment. Please try again later'],
  ]);

  // The count of alerts below is still 1, from the damaged picture above: cancelling has added
  // none.
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await choosePhoto('gallery', {})).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
});

test('she is told when a browser cannot fetch the frame, and no frame opens', async () => {
  inGallery({});
  jest.mocked(loadPhotoFrame).mockRejectedValueOnce(new Error('No connection'));
  // Without a `crop` the frame would not be loaded at all, and the rejection would go unused.
  expect(await choosePhoto('gallery', { crop: { width: 1, height: 1 } })).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
  expect(activeFrame.get()).toBeUndefined();
});

test('the frame with her photo goes when her session ends', async () => {
  inGallery({});
  const choice = choosePhoto('gallery', { crop: { width: 1, height: 1 } });
  // `choosePhoto` first waits for the sheet to go, so the frame opens later. A session that ended
  // before that would find no frame to close, and `choice` would never settle.
  await new Promise<void>((resolve) => activeFrame.subscribe(resolve));
  tokenStore.endSession([]);
  expect(activeFrame.get()).toBeUndefined();
  expect(await choice).toBeNull();
});
