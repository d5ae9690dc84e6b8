import { useState } from 'react';
import { choosePhoto } from '@/components/photo/choosePhoto';
import { forumImagePickerOptions } from '@/helpers/imagePickerOptions';
import { askForCamera, type Photo, type PhotoSource } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';

/** In pixels. */
const LARGEST = { width: 1000, height: 1000 };

const { title, takePhotoButtonTitle, chooseFromLibraryButtonTitle } = forumImagePickerOptions;

/** Lets her choose a picture for the forum: `sheet` is for `OptionsNativeModal`. */
export function useAttachment(onChosen: (photo: Photo) => void) {
  const [isChoosing, setChoosing] = useState(false);

  const choose = async (from: PhotoSource) => {
    const photo = await choosePhoto(from, { within: LARGEST });
    if (photo) onChosen(photo);
  };

  return {
    addPicture: async () => {
      // Whatever she answers, there are still the pictures that she has.
      await askForCamera().catch((error) => Analytics.trackError('ERROR_ASKING_FOR_CAMERA', error));
      setChoosing(true);
    },
    sheet: {
      isVisible: isChoosing,
      title,
      theme: title,
      onDismiss: () => setChoosing(false),
      buttons: [
        { title: takePhotoButtonTitle, onPress: () => choose('camera') },
        { title: chooseFromLibraryButtonTitle, onPress: () => choose('gallery') },
      ],
    },
  };
}
