import { act, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { alert } from '@/platform/alert';
import { canShareTo, sharePicture, sharePictureTo } from '@/platform/sharePicture';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ShareButtons } from './ShareButtons';
import type { ShareType } from './ShareType';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/alert');
jest.mock('@/platform/sharePicture');
jest.mocked(canShareTo).mockResolvedValue(true);
const logged = jest.spyOn(TrackingServices.Mparticle, 'logUserSocialEvent').mockResolvedValue();

const onShareComplete = jest.fn();
const capture = jest.fn(async () => 'picture.jpg');
/** Gives the pressed button, if the picture would have it. */
let look = jest.fn();

function Row() {
  const [creating, setCreating] = useState<ShareType | null>(null);
  return (
    <ShareButtons
      creatingShareImage={creating}
      setCreatingShareImage={setCreating}
      viewShotRef={{ current: { capture: () => look() ?? capture() } }}
      shareTitle="Ten days"
      enableFacebookShare
      onShareComplete={onShareComplete}
    />
  );
}

async function share(button: string) {
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<Row />));
  const find = () => page.querySelector<HTMLElement>(`[aria-label=${button}]`);
  look = jest.fn(find);
  await act(async () => find()?.click());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(look).toHaveReturnedWith(null);
  expect(find()).not.toBeNull();
}

beforeEach(() => jest.clearAllMocks());

const ERROR = ['Error while sharing', 'Tehcnical issue occured while sharing'];

test.each([
  ['an app without a name', '', 'Others', []],
  ['Gmail', 'com.google.Gmail', 'Gmail', []],
  ['the pictures', 'activity.SaveToCameraRoll', 'Camera Roll', [['', 'Success!']]],
])('a picture given to %s is reported', async (_app, name, platform, alerts) => {
  jest.mocked(sharePicture).mockResolvedValue(name);
  await share('Share');
  expect(logged.mock.calls).toEqual([
    ['Content Shared', { content_name: 'Ten days', event_type: platform }],
  ]);
  expect(onShareComplete).toHaveBeenCalledWith({ platform });
  expect(jest.mocked(alert).mock.calls).toEqual(alerts);
});

test('a share sheet that is left without a choice reports nothing', async () => {
  jest.mocked(sharePicture).mockResolvedValue(null);
  await share('Share');
  expect(logged).not.toHaveBeenCalled();
  expect(onShareComplete).not.toHaveBeenCalled();
});

test.each([
  ['failed', 'No such file', [ERROR]],
  ['was refused the pictures', 'Photo library access denied', []],
])('a share to an app that %s is not reported as made', async (_what, message, alerts) => {
  jest.mocked(sharePictureTo).mockRejectedValue(new Error(message));
  await share('Instagram');
  expect(logged).not.toHaveBeenCalled();
  expect(onShareComplete).toHaveBeenCalledWith({ platform: '' });
  expect(jest.mocked(alert).mock.calls).toEqual(alerts);
});

test('without a picture nothing is shared', async () => {
  capture.mockRejectedValueOnce(new Error('Too large'));
  await share('Facebook');
  expect(sharePictureTo).not.toHaveBeenCalled();
  expect(onShareComplete).not.toHaveBeenCalled();
  expect(jest.mocked(alert).mock.calls).toEqual([ERROR]);
});
