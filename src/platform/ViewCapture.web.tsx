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
    onclone: async ({ fonts }, copy) => {
      for (const face of document.fonts) fonts.add(face);
      await fonts.ready;
      for (const picture of copy.querySelectorAll('img')) asBackground(picture);
    },
  });
  return canvas.toDataURL('image/jpeg', 1);
}

/** It would stretch a picture to its place. A background is cut to it, as the picture is in the page. */
function asBackground(picture: HTMLImageElement) {
  const box = picture.ownerDocument.createElement('div');
  box.style.cssText = picture.style.cssText;
  const { objectFit, objectPosition } = picture.style;
  const size = objectFit === 'fill' ? '100% 100%' : objectFit;
  box.style.background = `${objectPosition} / ${size} no-repeat url("${picture.src}")`;
  picture.replaceWith(box);
}
