import { useSyncExternalStore } from 'react';
import { containerRef } from '@/shell/navigation/NavigationService';
import { isOccupied } from './isAnyBusy';

const follow = (onChange: () => void) => containerRef.addListener('state', onChange);

/** Whether she does something that must not be covered, such as a workout. */
export const useIsOccupied = () =>
  useSyncExternalStore(
    follow,
    () => containerRef.isReady() && !!isOccupied(containerRef.getRootState()),
  );
