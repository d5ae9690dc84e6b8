import { usePhotoSheet } from '@/components/photo/usePhotoSheet';
import { Errors, StatsScreenText } from '@/constants/texts';
import { uuid } from '@/helpers/uuid';
import { alert } from '@/platform/alert';
import type { Photo } from '@/platform/photos';
import { saveFile } from '@/platform/savedFiles';
import { useAppDispatch } from '@/store/hooks';
import { updateShareScreenImage } from '@/store/offlineData/training';
import { useShareScreenImage } from './useShareScreenImage';

/** In pixels: sharp across a phone. */
const LARGEST = { width: 1500, height: 1500 };

/** The picture over her stats, and the sheet that changes it. The file that it was goes by itself. */
export function useCover() {
  const dispatch = useAppDispatch();
  const cover = useShareScreenImage();
  const clear = () => dispatch(updateShareScreenImage(null));

  const keep = async ({ image }: Photo) => {
    const path = `/stats-cover-${uuid()}.jpg`;
    if (await saveFile(image, path)) dispatch(updateShareScreenImage(path));
    else alert(Errors.ERROR, Errors.GENERIC);
  };

  return {
    cover,
    clear,
    ...usePhotoSheet({
      title: StatsScreenText.ADD_HEADER_PHOTO,
      within: LARGEST,
      moreButtons: cover ? [{ title: StatsScreenText.REMOVE_PHOTO, onPress: clear }] : [],
      onChosen: keep,
    }),
  };
}
