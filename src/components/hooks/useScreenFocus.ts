import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

const never = () => () => {};

/** Whether the screen around a component is on top. True for what stands on no screen. */
export function useScreenFocus() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    navigation
      ? (onChange) => {
          const endings = [
            navigation.addListener('focus', onChange),
            navigation.addListener('blur', onChange),
          ];
          return () => {
            for (const end of endings) end();
          };
        }
      : never,
    () => navigation?.isFocused() ?? true,
    () => true,
  );
}
