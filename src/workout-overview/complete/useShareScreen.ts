import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDisableBackHandler } from '@/components/hooks/useDisableBackHandler';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import type { ShareType } from '@/components/sharing/ShareType';
import { onScreenshot } from '@/platform/screenshots';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';

/**
 * A screen at the end of a workout, which she shares as a picture and leaves by its own buttons alone. Screenshots
 * count as shared.
 */
export function useShareScreen(onShared: (platform: string) => void) {
  const viewShotRef = useRef<ViewCaptureHandle>(null);
  const [creatingShareImage, setCreatingShareImage] = useState<ShareType | null>(null);
  const isOnTop = useScreenFocus();
  const shareScreenshot = useEffectEvent(() => isOnTop && onShared('screenshot'));
  useEffect(() => onScreenshot(() => shareScreenshot()), []);
  useDisableBackHandler();

  return {
    /** The picture is being made: it shows no buttons, and where the app is found. */
    isCapturing: creatingShareImage !== null,
    /** For the buttons that share, and the view that they take the picture of. */
    sharing: {
      viewShotRef,
      creatingShareImage,
      setCreatingShareImage,
      onShareComplete: ({ platform }: { platform?: string }) => onShared(platform ?? 'Others'),
    },
  };
}
