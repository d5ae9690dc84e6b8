import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { RECIPE_BOOK_TABS_NAMES } from '@/constants/enums';
import { useAppSelector } from '@/store/hooks';
import { useNutritionSettings } from '../useNutritionSettings';
import { useSearchMeals } from '../useSearchMeals';
import type { SearchMealsParams } from './SearchMealsScreen';
import type { MealTag } from './TagList';

const FAVOURITE = { timeSlot: 'favourite', name: 'Favourites' };
const { Favourites, Customised } = RECIPE_BOOK_TABS_NAMES;

type Tags = { slot: string | null; isFavouriteSelected: boolean };

/** Several searches can be open, above each other or in a tab. The store holds the results of one. */
const results: { of?: string } = {};

/** What the member looks for, and what was found. From a tab of the recipe book only that tab is searched. */
export function useMealSearch(params: SearchMealsParams) {
  const { dietType, calorieRange } = useNutritionSettings();
  const { nutritionTags, ...search } = useSearchMeals();
  const { searchFor } = params ?? {};

  const searchText = useRef('');
  const askedText = useRef('');
  const [chosen, setChosen] = useState<Tags & { in: SearchMealsParams }>();
  // Opened anew, it begins with the time of the day that it is opened with.
  const { slot, isFavouriteSelected } =
    chosen && chosen.in === params ? chosen : openedWith(params?.timeSlot);
  const choose = (change: Partial<Tags>) =>
    setChosen({ slot, isFavouriteSelected, ...change, in: params });
  const [hasSearched, setHasSearched] = useState(false);
  // Who has not chosen a diet finds the recipes of all.
  const dietTypeId = params?.dietTypeId ?? dietType?.id;
  // Only the server's recipes come page by page. The others are held, and may change under another screen.
  const isPaged = !searchFor && !isFavouriteSelected;
  const favouriteMeals = useAppSelector(({ nutrition }) => nutrition.favouriteMeals);
  const hearts = isPaged ? null : favouriteMeals?.map(({ id }) => id);

  const ownId = useId();
  const wish = JSON.stringify([dietTypeId, slot, isFavouriteSelected, hearts]);
  const askedWish = useRef('');

  const find = (isNew: boolean) => {
    if (results.of !== ownId) search.clearSearchMeals();
    results.of = ownId;
    askedWish.current = wish;
    // The next page is one of the old search, whatever she has typed since.
    if (isNew) askedText.current = searchText.current;
    const text = askedText.current;
    if (searchFor === Favourites) search.searchInFavourites(slot, text);
    else if (searchFor === Customised) search.searchInUserCreated(slot, text, isFavouriteSelected);
    else {
      const range = calorieRange?.id;
      search.getSearchMeals(isFavouriteSelected, dietTypeId, slot, text, range, isNew);
    }
    setHasSearched(true);
  };
  const reload = () => find(!isPaged || search.data.length === 0);

  const isSeen = useScreenFocus();
  const isOnline = useIsOnline();
  const findWhatIsMissing = useEffectEvent(() => {
    if (results.of !== ownId || askedWish.current !== wish) find(true);
    else if (search.hasFailed) reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another wish, and each return of her or the connection.
  useEffect(() => {
    if (isSeen) findWhatIsMissing();
  }, [isSeen, isOnline, wish]);

  const leave = useEffectEvent(() => {
    if (results.of !== ownId) return;
    results.of = undefined;
    search.clearSearchMeals();
  });
  useEffect(() => () => leave(), []);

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
    onTagPressed: ({ timeSlot }: MealTag) =>
      choose(
        timeSlot === FAVOURITE.timeSlot
          ? { isFavouriteSelected: !isFavouriteSelected }
          : { slot: timeSlot === slot ? null : timeSlot },
      ),
    onSearchTextChange: (text: string) => {
      searchText.current = text;
    },
    searchTyped: () => {
      // A tag that she pressed meanwhile has searched for it already.
      if (searchText.current !== askedText.current) find(true);
    },
    reload,
    loadMore: () => {
      // A list without anything has reached its end too.
      if (isPaged && search.data.length > 0 && search.hasMore) find(false);
    },
  };
}

const openedWith = (timeSlot?: string): Tags =>
  timeSlot === FAVOURITE.timeSlot
    ? { slot: null, isFavouriteSelected: true }
    : { slot: timeSlot ?? null, isFavouriteSelected: false };
