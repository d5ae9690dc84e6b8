import { ContentItemNames } from '@/constants/enums';
import { type ContentData, getContentDataForKeyByName } from '@/helpers/contentData';

const DEFAULT_HOURS = 72;

/** How long a workout that was saved for offline use stays usable. */
export function getOfflineWorkoutTTL(content?: ContentData | null) {
  const name = ContentItemNames.WORKOUT_OFFLINE_TTL;
  const entry = getContentDataForKeyByName('hours', name, content ?? undefined);
  const hours = Number.parseInt(entry?.value ?? '', 10);
  return { hours: Number.isNaN(hours) ? DEFAULT_HOURS : hours };
}
