import { createContext, useContext, useEffect } from 'react';

/** Tells a screen that one thing more, or one less, is open over it. */
export const CoverContext = createContext<(change: 1 | -1) => void>(() => {});

/** While a sheet or a pop-up is open, screen readers leave out what lies behind it on its screen. */
export function useCover(isOpen: boolean) {
  const count = useContext(CoverContext);
  useEffect(() => {
    if (!isOpen) return;
    count(1);
    return () => count(-1);
  }, [count, isOpen]);
}
