import { File } from 'expo-file-system';
import { Linking } from 'react-native';
import Share, { Social } from 'react-native-share';
import { isIos } from './os';
import type { SharedPicture, SocialApp } from './SharedPicture';

/** What the apps answer to. The phone's settings for this app list the same (app.config.ts). */
const PROBES: Record<SocialApp, string> = {
  facebook: isIos ? 'fbauth2://' : 'fb://feed',
  instagram: isIos ? 'instagram://' : 'instagram://share',
};

export const canShareTo = (app: SocialApp) => Linking.canOpenURL(PROBES[app]).catch(() => false);

const optionsOf = ({ address, title, subject }: SharedPicture) => ({
  url: address,
  type: 'image/jpeg',
  title,
  subject,
});

/** Hands the picture to an app. It throws when that comes to nothing. */
export async function sharePictureTo(app: SocialApp, picture: SharedPicture) {
  const social = app === 'facebook' ? Social.Facebook : Social.Instagram;
  // On an iPhone Instagram takes any other address for that of a video.
  const url = isIos ? await dataAddress(picture.address) : picture.address;
  await Share.shareSingle({ ...optionsOf(picture), url, social });
}

async function dataAddress(path: string) {
  // The library's types for browsers lack the call.
  const file = new File(path) as File & { base64: () => Promise<string> };
  return `data:image/jpeg;base64,${await file.base64()}`;
}

/**
 * Offers the picture to all apps. Gives the name of the one that took it, as far as the phone tells, and null
 * when the member thought better of it.
 */
export async function sharePicture(picture: SharedPicture): Promise<string | null> {
  const { success, message } = await Share.open({ ...optionsOf(picture), failOnCancel: false });
  return success ? message : null;
}
