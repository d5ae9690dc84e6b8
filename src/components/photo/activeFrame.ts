import type { PickedPicture, PictureArea, Size } from '@/platform/photos';
import { tokenStore } from '@/services/api/tokenStore';

/** The shape of what is kept of a photo. */
export type Crop = Size & { round?: boolean };

export type ActiveFrame = {
  id: number;
  picture: PickedPicture;
  crop: Crop;
  onDone: (area: PictureArea | null) => void;
};

let active: ActiveFrame | null = null;
let lastId = 0;
const listeners = new Set<() => void>();

function setActive(frame: ActiveFrame | null) {
  active = frame;
  for (const listener of listeners) listener();
}

export const getActiveFrame = () => active;

export function onFrameChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

// Whoever comes to the phone next is not shown her photo.
tokenStore.onSessionEnd(() => active?.onDone(null));

/** Lets her say which part of the picture is kept. Null when she cancels. */
export const askForArea = (picture: PickedPicture, crop: Crop) =>
  new Promise<PictureArea | null>((resolve) => {
    const onDone = (area: PictureArea | null) => {
      setActive(null);
      resolve(area);
    };
    setActive({ id: ++lastId, picture, crop, onDone });
  });
