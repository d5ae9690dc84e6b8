import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RECIPE_BOOK_TABS_NAMES } from '@/constants/enums';
import { useNutritionSettings } from '../useNutritionSettings';
import { useSearchMeals } from '../useSearchMeals';
import type { SearchMealsParams } from './SearchMealsScreen';
import type { MealTag } from './TagList';

const FAVOURITE = { timeSlot: 'favourite', name: 'Favourites' };
const { Favourites, Customised } = RECIPE_BOOK_TABS_NAMES;

/** What the member looks for, and what was found. From a tab of the recipe book only that tab is searched. */
export function useMealSearch(params: NonNullable<SearchMealsParams>) {
  const { dietType, calorieRange } = useNutritionSettings();
  const { searchFor, searchTimeSlot, nutritionTags, ...search } = useSearchMeals();

  const searchText = useRef('');
  const askedText = useRef('');
  const [hasChosenSlot, setHasChosenSlot] = useState(false);
  const openedSlot = params.timeSlot === FAVOURITE.timeSlot ? null : params.timeSlot;
  const slot = hasChosenSlot ? searchTimeSlot : (openedSlot ?? null);
  const [isFavouriteSelected, setFavouriteSelected] = useState(
    params.timeSlot === FAVOURITE.timeSlot,
  );
  const [hasSearched, setHasSearched] = useState(false);
  const dietTypeId = dietType && (params.dietTypeId ?? dietType.id);

  const find = (isNew: boolean) => {
    if (!dietTypeId) return;
    const text = searchText.current;
    askedText.current = text;
    if (searchFor === Favourites) search.searchInFavourites(slot, text);
    else if (searchFor === Customised) search.searchInUserCreated(slot, text, isFavouriteSelected);
    else {
      const range = calorieRange?.id;
      search.getSearchMeals(isFavouriteSelected, dietTypeId, slot, text, range, isNew);
    }
    setHasSearched(true);
  };

  const startAnew = useEffectEvent(() => find(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for other meals.
  useEffect(() => startAnew(), [dietTypeId, slot, isFavouriteSelected, searchFor]);

  const leave = useEffectEvent(() => {
    search.clearSearchMeals();
    search.changeSearchTimeSlot(null);
  });
  useEffect(() => () => leave(), []);

  // Only the server's recipes come page by page.
  const isPaged = !searchFor && !isFavouriteSelected;

  return {
    meals: search.data,
    isLoading: search.isLoading,
    hasFailed: search.hasFailed,
    isEmpty: hasSearched && !search.isLoading && search.data.length === 0,
    /** The time of the day that is searched; the recipe book is searched as a whole. */
    titleSlot: searchFor ? null : slot,
    tags: searchFor === Favourites ? nutritionTags : [FAVOURITE, ...nutritionTags],

    isSelected: ({ timeSlot }: MealTag) =>
      timeSlot === FAVOURITE.timeSlot ? isFavouriteSelected : timeSlot === slot,
    onTagPressed: ({ timeSlot }: MealTag) => {
      if (timeSlot === FAVOURITE.timeSlot) {
        setFavouriteSelected(!isFavouriteSelected);
        return;
      }
      setHasChosenSlot(true);
      search.changeSearchTimeSlot(timeSlot === slot ? null : timeSlot);
    },
    onSearchTextChange: (text: string) => {
      searchText.current = text;
    },
    searchTyped: () => {
      // A tag that she pressed meanwhile has searched for it already.
      if (searchText.current !== askedText.current) find(true);
    },
    reload: () => find(!isPaged || search.data.length === 0),
    loadMore: () => {
      // A list without anything has reached its end too.
      if (isPaged && search.data.length > 0 && search.hasMore) find(false);
    },
  };
}
