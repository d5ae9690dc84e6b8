import { useLayoutEffect } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { containerRef } from '@/shell/navigation/NavigationService';

/** In a browser Escape leads one screen back, unless something on the screen has a use of its own for it. */
export function useBackKey() {
  // Before any screen listens: who came last is asked first.
  useLayoutEffect(
    () =>
      onHardwareBack(() => {
        if (containerRef.canGoBack()) containerRef.goBack();
        return true;
      }),
    [],
  );
}
