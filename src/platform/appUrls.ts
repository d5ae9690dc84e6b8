import { Linking } from 'react-native';

/** Tells the addresses that the system hands to the running app. Gives the function that ends it. */
export function onAppUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
