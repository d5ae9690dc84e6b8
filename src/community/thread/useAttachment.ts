/*
 * Hands the forum's own texts and a limit of 1000 by 1000 to the photo sheet, and passes its
 * opener on as `addPicture`. The photo goes to `onChosen`; nothing is kept here.
 */
import { usePhotoSheet } from '@/components/photo/usePhotoSheet';
import { forumImagePickerOptions } from '@/helpers/imagePickerOptions';
import type { Photo } from '@/platform/photos';

const { title, takePhotoButtonTitle, chooseFromLibraryButtonTitle } = forumImagePickerOptions;

/** Lets her choose a picture for the forum: `sheet` is for `OptionsNativeModal`. */
export function useAttachment(onChosen: (photo: Photo) => void) {
  const { openSheet: addPicture, sheet } = usePhotoSheet({
    title,
    takePhoto: takePhotoButtonTitle,
    chooseFromGallery: chooseFromLibraryButtonTitle,
    within: { width: 1000, height: 1000 },
    onChosen,
  });
  return { addPicture, sheet };
}
