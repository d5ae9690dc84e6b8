import { useSyncExternalStore } from 'react';
import { useLoaded } from '@/components/hooks/useLoaded';
import { useLastShown } from '@/components/popups/useLastShown';
import { type ActiveFrame, activeFrame } from './activeFrame';
import { loadPhotoFrame } from './loadPhotoFrame';

/** Shows the frame in which a chosen photo is moved and scaled. It stands once, near the root of the app. */
export function PhotoFrameHost() {
  const active = useSyncExternalStore(activeFrame.subscribe, activeFrame.get);
  const shown = useLastShown(active);
  return shown && <Frame key={shown.id} frame={shown} isVisible={active === shown} />;
}

function Frame({ frame, isVisible }: { frame: ActiveFrame; isVisible: boolean }) {
  const PhotoFrame = useLoaded(loadPhotoFrame);
  return PhotoFrame && <PhotoFrame {...frame} isVisible={isVisible} />;
}
