import { useEffect, useState } from 'react';
import { afterFrame } from '../afterFrame';

/** True once the first frame is on the screen, so that what is still out of sight can follow it. */
export function useIsDrawn() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => afterFrame(() => setDrawn(true)), []);
  return isDrawn;
}
