import { BackHandler } from 'react-native';

/**
 * Listens to the phone's back button. The listener that came last is asked first; one that gives true has
 * dealt with the press. Gives the function that ends it.
 */
export function onHardwareBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
