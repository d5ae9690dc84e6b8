import { loadAhead } from '@/components/hooks/useLoaded';
import { Errors, PhotoText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import {
  AccessRefused,
  type Photo,
  type PhotoSource,
  pickPicture,
  type Size,
  savePhoto,
} from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import { askForArea, type Crop } from './activeFrame';
import { loadPhotoFrame } from './loadPhotoFrame';
import { PERMISSIONS_SETTINGS_PATH } from './permissionsSettingsPath';

export type PhotoRule = {
  /** The shape of the frame in which she moves and scales the photo. */
  crop?: Crop;
  /** The largest size in pixels. Proportions stay. */
  within?: Size;
};

/** An iPhone opens nothing while the sheet that was pressed is still going. */
const SHEET_IS_GONE = 200;

/** Null when she cancels, or once she has been told why it failed. */
export async function choosePhoto(
  from: PhotoSource,
  { crop, within }: PhotoRule,
): Promise<Photo | null> {
  await new Promise<void>((resolve) => setTimeout(resolve, SHEET_IS_GONE));
  try {
    const picture = await pickPicture(from);
    if (!picture) return null;
    if (!crop) return await savePhoto(picture, { within });
    await loadAhead(loadPhotoFrame);
    const area = await askForArea(picture, crop);
    return area && (await savePhoto(picture, { area, within }));
  } catch (error) {
    Analytics.trackError('ERROR_CHOOSING_PHOTO', error, 'warning');
    if (error instanceof AccessRefused) {
      alert(PhotoText.PICKING_FAILED, PhotoText.grantAccess(from, PERMISSIONS_SETTINGS_PATH));
    } else {
      alert(Errors.ERROR, Errors.GENERIC);
    }
    return null;
  }
}
