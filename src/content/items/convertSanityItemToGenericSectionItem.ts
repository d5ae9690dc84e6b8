/*
 * Turns the kinds of content that editors place (meals, custom items and server records) into one
 * shape that every look can draw, with the press action already bound. Meals are dealt with first,
 * then custom items, and what remains is read as a server record. A record that comes without data
 * becomes an item to load, which ItemLazyLoad fetches and sends through here again with its data.
 */
import {
  CONTENT_ITEM_TYPE,
  type CONTENT_ITEMS_SECTION_APPEARANCE,
  type CONTENT_LIST_ITEM_TYPE,
} from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import type { Trainer } from '@/programs/types';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { openContentItem } from '../actions/openContentItem';
import { setupClickAction } from '../actions/setupClickAction';
import {
  type BackendItemData,
  type ContentItem,
  type FeaturedIconData,
  isMealItem,
  type MealItem,
} from '../types';
import { generateSecondaryTitles } from './generateSecondaryTitles';

/** What every look of an item draws. */
export type DrawableItem = {
  id?: string | number | null;
  imageUrl?: string | null;
  title?: string;
  subtitle?: string;
  extraTitle?: string;
  /** Missing where nothing can be a favourite. */
  isFavourite?: boolean | null;
  featuredIcon?: FeaturedIconData | null;
  onPress: () => void;
};

/** An item that the server names without telling what is in it. */
export type ItemToLoad = {
  lazyLoad: { type: CONTENT_LIST_ITEM_TYPE; id: string };
  featuredIcon?: FeaturedIconData | null;
};

/**
 * Callers tell the forms apart by the presence of the lazyLoad key.
 */
export type GenericSectionItem = DrawableItem | (MealItem & DrawableItem) | ItemToLoad;

/** An item as it is drawn; undefined for one that says nothing. */
export function convertSanityItemToGenericSectionItem(
  item: ContentItem,
  appearance: CONTENT_ITEMS_SECTION_APPEARANCE,
  navigation: Navigation,
  trainers?: readonly Trainer[],
  fromSearchScreen?: boolean,
): GenericSectionItem | undefined {
  if (isMealItem(item)) {
    // The meal's own fields stay on the item: useFavouriteHeart recognises a meal by its
    // calorieRange and gives the rest to the store.
    return {
      ...item,
      title: item.name,
      onPress: () => navigation.navigate(NavigationScreens.MEAL, { meal: item, mealId: item.id }),
    };
  }

  // The titles depend on the appearance, so an item has to be converted anew for each look.
  const common = {
    ...generateSecondaryTitles(item, appearance, trainers),
    featuredIcon: item.featuredIcon,
  };
  if (item.type === CONTENT_ITEM_TYPE.CustomItem) {
    const { id, clickAction } = item;
    const title = item.title ?? '';
    return {
      ...common,
      id,
      title,
      imageUrl: item.imageUrl ?? '',
      onPress: setupClickAction(clickAction, navigation, trainers, { fromSearchScreen, title }),
    };
  }

  const { djangoItemId: id, djangoItemType: type, djangoItemData: data } = item.djangoItem ?? {};
  // Without data, both kind and id are needed to ask for the record. If either is missing the
  // result is undefined, and the section skips the item.
  if (!data)
    return type && id ? { lazyLoad: { type, id }, featuredIcon: item.featuredIcon } : undefined;
  const itemData = { ...data, trainer: trainerOf(data, trainers) };
  // The isFavourite key is added only for a real true or false. Otherwise it is absent, which
  // FeaturedCarouselItem takes as a sign to draw no heart.
  return {
    ...common,
    id: data.id,
    title: data.name ?? '',
    imageUrl: data.image,
    ...(typeof data.is_favourite === 'boolean' && { isFavourite: data.is_favourite }),
    onPress: () => openContentItem({ itemType: type, itemId: id, itemData }, navigation),
  };
}

/**
 * A trainer within the record goes before one looked up by id: first the list, then the single
 * one, then the known trainers. It is undefined when none of these has one.
 */
const trainerOf = (data: BackendItemData, trainers: readonly Trainer[] = []) =>
  data.trainers?.[0] ?? data.trainer ?? trainers.find(({ id }) => id === data.trainer_id);
