import { useEffect, useEffectEvent } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';

type FocusReports = {
  isFocused: () => boolean;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
};

/** Sets the colour of the status bar's signs whenever the screen is shown, and tells when it comes and goes. */
export function useOnDidFocus(
  navigation: FocusReports,
  barStyle: StatusBarStyle = 'light-content',
  onFocus?: () => void,
  onBlur?: () => void,
) {
  const come = useEffectEvent(() => {
    StatusBar.setBarStyle(barStyle);
    onFocus?.();
  });
  const go = useEffectEvent(() => onBlur?.());

  // A header may fold while she looks at it.
  useEffect(() => {
    if (navigation.isFocused()) StatusBar.setBarStyle(barStyle);
  }, [navigation, barStyle]);

  useEffect(() => {
    let isHere = false;
    const onCome = () => {
      if (!isHere) come();
      isHere = true;
    };
    const endReports = [
      navigation.addListener('focus', onCome),
      navigation.addListener('blur', () => {
        isHere = false;
        go();
      }),
    ];
    // A screen is fetched when it is first shown, and so may miss the first report.
    if (navigation.isFocused()) onCome();

    return () => {
      for (const end of endReports) end();
    };
  }, [navigation]);
}
