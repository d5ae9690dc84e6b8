import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/popups/TrackedBottomSheet';

/** A sheet that is open for as long as `open`. `bottomSheetRef` belongs to a `TrackedBottomSheet`. */
export function useBottomSheet(open: boolean) {
  const bottomSheetRef = useRef<SheetHandle>(null);
  const snapTo = (index: number) => bottomSheetRef.current?.snapTo(index);

  useEffect(() => bottomSheetRef.current?.snapTo(open ? 1 : 0), [open]);

  return { bottomSheetRef, dismiss: () => snapTo(0) };
}
