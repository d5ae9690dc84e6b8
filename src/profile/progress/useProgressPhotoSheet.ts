/*
 * Sets up the general photo sheet with the title and size limit of progress photos, and counts
 * converted HEIC pictures on the way to the caller.
 */
import { usePhotoSheet } from '@/components/photo/usePhotoSheet';
import { PROGRESS_PHOTOS_TEXT } from '@/constants/texts';
import type { Photo } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import { PROGRESS_PHOTO } from './progressPhoto';

type Options = Pick<Parameters<typeof usePhotoSheet>[0], 'moreButtons' | 'onChosen'>;

/** Lets her take or choose a photo for her diary. */
export const useProgressPhotoSheet = ({ moreButtons, onChosen }: Options) =>
  usePhotoSheet({
    title: PROGRESS_PHOTOS_TEXT.AddProgressPhotos,
    within: PROGRESS_PHOTO,
    moreButtons,
    onChosen: (photo: Photo) => {
      // Counted before the caller's handler runs, so the count doesn't depend on what that does.
      if (photo.wasHeic) Analytics.increment('High Efficiency Image Conversion', 1);
      onChosen(photo);
    },
  });
