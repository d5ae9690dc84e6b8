import { useState } from 'react';
import { StatsScreenText } from '@/constants/texts';
import { askForCamera, type Photo, type PhotoSource } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import { choosePhoto, type PhotoRule } from './choosePhoto';

type PhotoSheetOptions = PhotoRule & {
  /** Also the name of the pop-up in analytics. */
  title: string;
  takePhoto?: string;
  chooseFromGallery?: string;
  /** Stand below these two. */
  moreButtons?: { title: string; onPress: () => void }[];
  onChosen: (photo: Photo) => void;
};

/** Lets her take or choose a photo: `sheet` is for `OptionsNativeModal`. */
export function usePhotoSheet({
  title,
  takePhoto = StatsScreenText.TAKE_PHOTO,
  chooseFromGallery = StatsScreenText.CHOOSE_FROM_GALLERY,
  moreButtons = [],
  onChosen,
  ...rule
}: PhotoSheetOptions) {
  const [isOpen, setOpen] = useState(false);

  const choose = async (from: PhotoSource) => {
    const photo = await choosePhoto(from, rule);
    if (photo) onChosen(photo);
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
        { title: takePhoto, onPress: () => choose('camera') },
        { title: chooseFromGallery, onPress: () => choose('gallery') },
        ...moreButtons,
      ],
    },
  };
}
