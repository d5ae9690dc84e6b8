import { useRef } from 'react';
import { Platform } from 'react-native';
import { useScrollRest } from '@/design/tabs/useScrollRest';

/** List props that tell when she flings the list. Browsers do not: there the first scroll after a rest counts. */
export function useFlings(onFling: () => void) {
  const isMoving = useRef(false);
  const onScroll = useScrollRest(() => {
    isMoving.current = false;
  });
  if (Platform.OS !== 'web') return { onMomentumScrollBegin: onFling };
  return {
    onScroll: (event: Parameters<typeof onScroll>[0]) => {
      if (!isMoving.current) onFling();
      isMoving.current = true;
      onScroll(event);
    },
  };
}
