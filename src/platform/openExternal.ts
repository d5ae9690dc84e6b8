import { Linking } from 'react-native';
import { externalAddress } from './externalAddress';

/** Opens an address outside the app and tells whether it opened. */
export async function openExternal(address: string) {
  const allowed = externalAddress(address);
  if (!allowed) return false;
  try {
    await Linking.openURL(allowed);
    return true;
  } catch {
    return false;
  }
}
