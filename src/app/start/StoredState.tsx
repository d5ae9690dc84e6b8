import { type ReactNode, useEffect, useState } from 'react';
import { persistor } from '@/store/store';

/** Draws nothing until the store holds what the last run of the app saved. */
export function StoredState({ children }: { children: ReactNode }) {
  const [isRestored, setRestored] = useState(false);
  useEffect(() => {
    persistor.restored.then(() => setRestored(true));
  }, []);
  return isRestored && children;
}
