import { observed } from '@/helpers/observed';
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

export const activeFrame = observed<ActiveFrame | undefined>(undefined);
let lastId = 0;

// Whoever comes to the phone next is not shown her photo.
tokenStore.onSessionEnd(() => activeFrame.get()?.onDone(null));

/** Lets her say which part of the picture is kept. Null when she cancels. */
export const askForArea = (picture: PickedPicture, crop: Crop) =>
  new Promise<PictureArea | null>((resolve) => {
    const onDone = (area: PictureArea | null) => {
      activeFrame.set(undefined);
      resolve(area);
    };
    activeFrame.set({ id: ++lastId, picture, crop, onDone });
  });
