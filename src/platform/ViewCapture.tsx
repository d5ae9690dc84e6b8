import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ViewCaptureProps } from './ViewCaptureHandle';

/** A view that can be made into a picture. */
export function ViewCapture({ ref, ...props }: ViewCaptureProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    capture: async () => {
      const file = await captureRef(view, { format: 'jpg', quality: 1 });
      // An iPhone gives the bare path.
      return file.startsWith('/') ? `file://${file}` : file;
    },
  }));
  return <View {...props} ref={view} collapsable={false} />;
}
