import { useLayoutEffect } from 'react';
import { viewChanged } from './secondTap';

/** For what lies over a screen: neither it nor what it has covered takes the second tap of a double one. */
export const useViewChange = (isOpen = true) =>
  useLayoutEffect(() => {
    if (!isOpen) return;
    viewChanged();
    return viewChanged;
  }, [isOpen]);
