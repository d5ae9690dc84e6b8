import { Errors, ImmutableText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { isIos } from '@/platform/os';
import type { SharedPicture, SocialApp } from '@/platform/SharedPicture';
import { sharePicture, sharePictureTo } from '@/platform/sharePicture';
import { ShareType } from './ShareType';

/** Where a picture went. Empty when an error kept it from going anywhere. */
export type SharePlatform =
  'instagram' | 'facebook' | 'Twitter' | 'Camera Roll' | 'Gmail' | 'Others' | '';

export const showShareError = () =>
  alert(Errors.ERROR_WHILE_SHARING, Errors.ISSUE_OCCURED_WHILE_SHARING);

/** Gives null when the member left the share sheet without choosing. */
export async function shareTo(
  type: ShareType,
  picture: SharedPicture,
): Promise<SharePlatform | null> {
  if (type === ShareType.INSTAGRAM) return shareToApp('instagram', picture);
  if (type === ShareType.FACEBOOK) return shareToApp('facebook', picture);

  try {
    const app = await sharePicture(picture);
    if (app === null) return null;
    const platform = platformOf(app);
    if (platform === 'Camera Roll') alert('', ImmutableText.SUCCESS);
    return platform;
  } catch {
    showShareError();
    return '';
  }
}

async function shareToApp(app: SocialApp, picture: SharedPicture) {
  try {
    await sharePictureTo(app, picture);
    return app;
  } catch (error) {
    const message = String(error);
    if (isIos && app === 'facebook' && message.includes('Not installed')) {
      alert('Unable to open Facebook app.');
    } else if (!/access|did not share/i.test(message)) {
      showShareError();
    }
    return '';
  }
}

/** The phone names the app that took a picture in its own way: "com.apple.UIKit.activity.SaveToCameraRoll". */
function platformOf(app: string): SharePlatform {
  if (app.includes('Tweet')) return 'Twitter';
  if (app.includes('SaveToCameraRoll')) return 'Camera Roll';
  return app.includes('Gmail') ? 'Gmail' : 'Others';
}
