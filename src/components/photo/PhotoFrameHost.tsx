import { useState, useSyncExternalStore } from 'react';
import { useLoaded } from '@/components/hooks/useLoaded';
import { type ActiveFrame, getActiveFrame, onFrameChange } from './activeFrame';

/** Shows the frame in which a chosen photo is moved and scaled. It stands once, near the root of the app. */
export function PhotoFrameHost() {
  const active = useSyncExternalStore(onFrameChange, getActiveFrame);
  const [shown, setShown] = useState(active);
  if (active && active !== shown) setShown(active);

  // A frame that is no longer active is still seen while it slides away.
  return shown && <Frame key={shown.id} frame={shown} isVisible={active === shown} />;
}

const loadFrame = async () => (await import('./PhotoFrame')).PhotoFrame;

function Frame({ frame, isVisible }: { frame: ActiveFrame; isVisible: boolean }) {
  const PhotoFrame = useLoaded(loadFrame);
  return PhotoFrame && <PhotoFrame {...frame} isVisible={isVisible} />;
}
