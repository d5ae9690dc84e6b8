import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { ViewCaptureProps } from './ViewCaptureHandle';

/** A view that can be made into a picture. */
export function ViewCapture({ ref, ...props }: ViewCaptureProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    capture: () => capture(view.current as unknown as HTMLElement),
  }));
  return <View {...props} ref={view} />;
}

async function capture(element: HTMLElement) {
  // Large, and rarely needed.
  const { default: html2canvas } = await import('html2canvas');
  const canvas = await html2canvas(element, {
    useCORS: true,
    logging: false,
    scale: 3,
    // It measures texts in a copy of the page, which lacks the faces that the app has loaded.
    onclone: async ({ fonts }) => {
      for (const face of document.fonts) fonts.add(face);
      await fonts.ready;
    },
  });
  return canvas.toDataURL('image/jpeg', 1);
}
