import { useEffect, useEffectEvent, useState } from 'react';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { RECIPE_BOOK_TABS_NAMES } from '@/constants/enums';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { useNutritionSettings } from '../useNutritionSettings';
import { useSearchMeals } from '../useSearchMeals';
import type { SearchMealsParams } from './SearchMealsScreen';
import type { MealTag } from './TagList';

const FAVOURITE = { timeSlot: 'favourite', name: 'Favourites' };
const { Favourites, Customised } = RECIPE_BOOK_TABS_NAMES;

/** In milliseconds. */
const PAUSE_IN_TYPING = 500;

/** What the member looks for, and what was found. From a tab of the recipe book only that tab is searched. */
export function useMealSearch(params: NonNullable<SearchMealsParams>) {
  const { dietType, calorieRange } = useNutritionSettings();
  const { allFavouriteMealsFetched, getFavouriteMeals } = useFavouritesMeals();
  const { searchFor, searchTimeSlot, nutritionTags, ...search } = useSearchMeals();

  const [searchText, setSearchText] = useState('');
  const [hasChosenSlot, setHasChosenSlot] = useState(false);
  const openedSlot = params.timeSlot === FAVOURITE.timeSlot ? null : params.timeSlot;
  const slot = hasChosenSlot ? searchTimeSlot : (openedSlot ?? null);
  const [isFavouriteSelected, setFavouriteSelected] = useState(
    params.timeSlot === FAVOURITE.timeSlot,
  );
  const [hasSearched, setHasSearched] = useState(false);
  const dietTypeId = dietType && (params.dietTypeId ?? dietType.id);

  const find = (text: string, isNew: boolean) => {
    if (!dietTypeId) return;
    if (searchFor === Favourites) search.searchInFavourites(slot, text);
    else if (searchFor === Customised) search.searchInUserCreated(slot, text, isFavouriteSelected);
    else {
      const range = calorieRange?.id;
      search.getSearchMeals(isFavouriteSelected, dietTypeId, slot, text, range, isNew);
    }
    setHasSearched(true);
  };
  const typing = useDebouncedSearch((text: string) => find(text, true), PAUSE_IN_TYPING);

  const needsFavourites = isFavouriteSelected || searchFor === Favourites;
  const lacksFavourites = needsFavourites && !allFavouriteMealsFetched;
  const startAnew = useEffectEvent(() => {
    typing.cancel();
    find(searchText, true);
    if (lacksFavourites) getFavouriteMeals();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for other meals.
  useEffect(() => startAnew(), [dietTypeId, slot, isFavouriteSelected, searchFor, lacksFavourites]);

  const leave = useEffectEvent(() => {
    search.clearSearchMeals();
    search.changeSearchTimeSlot(null);
  });
  useEffect(() => () => leave(), []);

  return {
    meals: search.data,
    isLoading: search.isLoading,
    hasFailed: search.hasFailed,
    isEmpty: hasSearched && !search.isLoading && search.data.length === 0,
    /** The time of the day that is searched; the recipe book is searched as a whole. */
    titleSlot: searchFor ? null : slot,
    searchText,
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
      setSearchText(text);
      typing.search(text);
    },
    reload: () => find(searchText, true),
    loadMore: () => {
      if (search.hasMore && !searchFor && !isFavouriteSelected) find(searchText, false);
    },
  };
}
