import { Share } from 'react-native';

/** Offers an address to all apps. Whether one takes it is up to the member. */
export async function shareLink(address: string, title: string) {
  try {
    await Share.share({ title, message: address }, { dialogTitle: title });
  } catch {
    // There is no app that could take it.
  }
}
