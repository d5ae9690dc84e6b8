import { CONTENT_ITEM_TYPE } from '@/constants/contentModel';
import { present } from '@/helpers/lists';
import { type ContentItem, isMealItem } from '../types';

const isForHome = (item: ContentItem) =>
  !isMealItem(item) &&
  item.type === CONTENT_ITEM_TYPE.DjangoItem &&
  item.djangoItem?.djangoItemData?.is_home_workout === true;

/** What a page lists of its own: everything, or only workouts that can be done at home. */
export function pageItems(items: readonly ContentItem[] | null | undefined, isHomeOnly: boolean) {
  const all = present(items);
  const shown = isHomeOnly ? all.filter(isForHome) : all;
  return {
    // A page lists its own items whether or not they are enabled.
    shown: shown.map((item) => ({ ...item, isEnabled: true })),
    workouts: shown.filter((item) => !isMealItem(item)).length,
    // Counted although the switch hides them.
    recipes: all.filter(isMealItem).length,
  };
}
