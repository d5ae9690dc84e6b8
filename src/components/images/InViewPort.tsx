import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';
import { everyTick } from './everyTick';
import { isInViewPort } from './isInViewPort';

/** Something else fills the screen that the views stand on. */
export const CoveredContext = createContext(false);

type InViewPortProps = ViewProps & {
  onChange: (isVisible: boolean) => void;
  isDisabled?: boolean;
  /** Milliseconds between two looks. */
  delay?: number;
};

/** A view that tells when it comes into the window and when it leaves. */
export function InViewPort({ onChange, isDisabled, delay = 300, ...props }: InViewPortProps) {
  const view = useRef<View>(null);
  const wasVisible = useRef(false);
  const navigation = use(NavigationContext);
  const isCovered = use(CoveredContext);

  const look = useEffectEvent(() => {
    if (navigation?.isFocused() === false) return;
    view.current?.measureInWindow((left, top, width, height) => {
      const isVisible = isInViewPort({ left, top, width, height }, Dimensions.get('window'));
      if (isVisible === wasVisible.current) return;
      wasVisible.current = isVisible;
      onChange(isVisible);
    });
  });

  const isResting = isDisabled || isCovered;
  useEffect(() => (isResting ? undefined : everyTick(delay, () => look())), [isResting, delay]);

  // Android would leave a view out that draws nothing, and it could not be measured.
  return <View {...props} ref={view} collapsable={false} />;
}
