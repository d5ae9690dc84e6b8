import { useState } from 'react';
import { StatsScreenText } from '@/constants/texts';
import { askForCamera, type Photo, type PhotoSource } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import { choosePhoto, type PhotoRule } from './choosePhoto';

type PhotoSheetOptions = PhotoRule & {
  /** Also the name of the pop-up in analytics. */
  title: string;
  /** Stand below the camera and the gallery. */
  moreButtons?: { title: string; onPress: () => void }[];
  onChosen: (photo: Photo) => void;
};

/** Lets her take or choose a photo: `sheet` is for `OptionsNativeModal`. */
export function usePhotoSheet({ title, moreButtons = [], onChosen, ...rule }: PhotoSheetOptions) {
  const [isOpen, setOpen] = useState(false);

  const choose = async (from: PhotoSource) => {
    const photo = await choosePhoto(from, rule);
    if (!photo) return;
    if (photo.wasHeic) Analytics.increment('High Efficiency Image Conversion', 1);
    onChosen(photo);
  };

  return {
    openSheet: async () => {
      // Whatever she answers, there are still the pictures that she has.
      await askForCamera().catch((error) => Analytics.trackError('ERROR_ASKING_FOR_CAMERA', error));
      setOpen(true);
    },
    sheet: {
      isVisible: isOpen,
      title,
      theme: title,
      onDismiss: () => setOpen(false),
      buttons: [
        { title: StatsScreenText.TAKE_PHOTO, onPress: () => choose('camera') },
        { title: StatsScreenText.CHOOSE_FROM_GALLERY, onPress: () => choose('gallery') },
        ...moreButtons,
      ],
    },
  };
}
