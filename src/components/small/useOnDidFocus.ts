import { useEffect, useRef } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';

type FocusReports = {
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
};

/**
 * Sets the colour of the status bar's signs whenever the screen is shown, and tells when it comes and goes.
 * Gives the function that ends the reports of its coming.
 */
export function useOnDidFocus(
  navigation: FocusReports,
  barStyle: StatusBarStyle = 'light-content',
  onFocus?: () => void,
  onBlur?: () => void,
) {
  const subscription = useRef<() => void>(undefined);

  useEffect(() => {
    subscription.current = navigation.addListener('focus', () => {
      StatusBar.setBarStyle(barStyle);
      onFocus?.();
    });
    return subscription.current;
  }, [navigation, barStyle, onFocus]);

  useEffect(
    () => (onBlur ? navigation.addListener('blur', onBlur) : undefined),
    [navigation, onBlur],
  );

  return subscription;
}
