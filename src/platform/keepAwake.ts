import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { uuid } from '@/helpers/uuid';

/** Keeps the screen on. Gives the function that ends it. */
export function keepAwake() {
  const wish = uuid();
  const isOn = activateKeepAwakeAsync(wish);
  return () => {
    isOn.then(() => deactivateKeepAwake(wish)).catch(() => {});
  };
}
