/*
 * Finds the record behind a kind and an id, then draws it through the same conversion and view as
 * an item that came with its data. The record has three states: undefined shows the loading form
 * of the look, null draws nothing and is reported to the parent, and anything else is wrapped as a
 * Django item.
 */
import { useEffect, useEffectEvent } from 'react';
import { CONTENT_ITEM_TYPE, type CONTENT_ITEMS_SECTION_APPEARANCE } from '@/constants/contentModel';
import { lookUp } from '@/helpers/lookUp';
import { toLower } from '@/helpers/texts';
import { useTrainers } from '@/programs/state/useTrainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useFavouriteWorkouts } from '@/workout/state/useFavouriteWorkouts';
import { APPEARANCES } from './appearances';
import {
  convertSanityItemToGenericSectionItem,
  type DrawableItem,
  type ItemToLoad,
} from './convertSanityItemToGenericSectionItem';
import { type LoadList, useNamedRecord } from './useNamedRecord';

type ItemLazyLoadProps = {
  item: ItemToLoad;
  appearance: CONTENT_ITEMS_SECTION_APPEARANCE;
  navigation: Navigation;
  fromSearchScreen?: boolean;
  loadList: LoadList;
  /** There is no such thing. */
  onGone: () => void;
};

/** An item that editors name by kind and id alone. */
export function ItemLazyLoad({
  item: { lazyLoad, featuredIcon },
  appearance,
  navigation,
  fromSearchScreen,
  loadList,
  onGone,
}: ItemLazyLoadProps) {
  const record = useNamedRecord(lazyLoad, loadList);
  // The parent passes a new onGone with each render. As an effect event it stays out of the
  // dependencies, so the effect runs when the record changes and not whenever the parent renders.
  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    if (record === null) tellGone();
  }, [record]);
  const trainers = useTrainers();
  const favourites = useFavouriteWorkouts();
  const look = lookUp(APPEARANCES, appearance);
  if (!look || record === null) return null;
  if (!record) return <look.View item={null} isLoading />;

  // For other kinds the undefined overrides what the record itself says, so the conversion leaves
  // isFavourite out.
  const djangoItem = {
    djangoItemId: lazyLoad.id,
    djangoItemType: lazyLoad.type,
    djangoItemData: {
      ...record,
      // Only workouts have a heart.
      is_favourite: toLower(lazyLoad.type).includes('workout')
        ? favourites.includes(record.id)
        : undefined,
    },
  };
  const item = convertSanityItemToGenericSectionItem(
    { isEnabled: true, type: CONTENT_ITEM_TYPE.DjangoItem, djangoItem, featuredIcon },
    appearance,
    navigation,
    trainers,
    fromSearchScreen,
  );
  // The cast holds because djangoItemData is set above: the conversion returns an item to load, or
  // undefined, only where the data is missing.
  return <look.View item={item as DrawableItem} originalItem={djangoItem} />;
}
