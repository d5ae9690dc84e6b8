import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { useScreenFocus } from './useScreenFocus';

/**
 * Does something of its own for the phone's back button while `isActive` and the screen around it is on top.
 * Screens stay mounted below others, and would answer for them.
 */
export function useHardwareBack(onBack: () => void, isActive = true) {
  const back = useEffectEvent(onBack);
  const listens = useScreenFocus() && isActive;

  useEffect(() => {
    if (!listens) return;
    return onHardwareBack(() => {
      back();
      return true;
    });
  }, [listens]);
}
