import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';
import { everyTick } from './everyTick';
import { isInViewPort } from './isInViewPort';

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

  const look = useEffectEvent(() => {
    view.current?.measureInWindow((left, top, width, height) => {
      const isVisible = isInViewPort({ left, top, width, height }, Dimensions.get('window'));
      if (isVisible === wasVisible.current) return;
      wasVisible.current = isVisible;
      onChange(isVisible);
    });
  });

  useEffect(() => (isDisabled ? undefined : everyTick(delay, () => look())), [isDisabled, delay]);

  // Android would leave a view out that draws nothing, and it could not be measured.
  return <View {...props} ref={view} collapsable={false} />;
}
