import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/** Does something of its own for the phone's back button for as long as `isActive`. */
export function useHardwareBack(onBack: () => void, isActive = true) {
  const back = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) return;
    return onHardwareBack(() => {
      back();
      return true;
    });
  }, [isActive]);
}
