import { useAppState } from './useAppState';
import { useScreenFocus } from './useScreenFocus';

/** Whether she looks at the screen around a component: it is on top, and the app is open. */
export function useIsSeen() {
  const isOnTop = useScreenFocus();
  return useAppState() === 'active' && isOnTop;
}
