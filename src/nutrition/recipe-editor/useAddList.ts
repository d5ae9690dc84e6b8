import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { Constants } from '@/constants/appConstants';
import { mediumHapticFeedback } from '@/platform/haptics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIngredientsToAdd, getMealsToAdd, onSearchCategoryChanged } from '../api/addList';
import { toggleVerifiedOnly } from '../state/cyor/addList';
import type { SearchCategory } from '../state/cyor/Cyor';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { useNutritionSettings } from '../useNutritionSettings';

/** In milliseconds. */
const PAUSE = 500;

/** What can go into the recipe, by category and search. Both stay as she left them while she writes the recipe. */
export function useAddList(track: (event: string, properties?: object) => void) {
  const dispatch = useAppDispatch();
  const category = useAppSelector(({ cyor }) => cyor.searchCategory);
  const ofRecipes = category === Constants.recipes;
  const items = useAppSelector(({ cyor }) => cyor.addIngredientData);
  const text = useAppSelector(({ cyor }) =>
    ofRecipes ? cyor.mealsSearchText : cyor.ingredientsSearchText,
  );
  const paging = useAppSelector(({ cyor }) =>
    ofRecipes ? cyor.mealsPagingData : cyor.ingredientsPageData,
  );
  const isFetching = useAppSelector(({ cyor }) => cyor.fetching);
  const isFetchingMore = useAppSelector(({ cyor }) => cyor.fetchingMoreIngredientsToAdd);
  const ownOnly = useAppSelector(({ cyor }) => cyor.verifiedOnly);
  const isOnline = useIsOnline();
  const hasFailed =
    useAppSelector(({ cyor }) => cyor.failedCategories.includes(cyor.searchCategory)) ||
    !(items.length || isOnline);
  const { dietType, calorieRange } = useNutritionSettings();
  const filters = { diet: dietType?.id, calorieRange: calorieRange?.id };

  const load = (asked: { searchText?: string; initialise?: boolean } = {}, of = category) => {
    dispatch(
      of === Constants.recipes
        ? getMealsToAdd({ ...asked, ...filters })
        : getIngredientsToAdd(asked),
    );
  };

  const { search } = useDebouncedSearch((searchText: string, searched: SearchCategory) => {
    track('Search Initiated', { 'Screen Name': 'Add Ingredient' });
    TrackingServices.Mparticle.logContentSearchedEvent({
      search_text: searchText,
      search_location: 'AddIngredient',
      search_category: searched,
    });
    load({ searchText, initialise: true }, searched);
  }, PAUSE);

  // She may have left before her last search began.
  const isOld = (paging?.searchQuery ?? '') !== text;
  const reload = () => load({ searchText: text, initialise: !items.length || isOld });
  useEachVisit(() => {
    if (hasFailed || !items.length || isOld) reload();
  });

  return {
    category,
    items,
    text,
    isFetching,
    isFetchingMore,
    hasFailed,
    ownOnly,

    type: (typed: string) => {
      dispatch(
        onCyorRootPropChanged(ofRecipes ? 'mealsSearchText' : 'ingredientsSearchText', typed),
      );
      search(typed, category);
    },
    submit: () => search(text, category),
    showCategory: (searchCategory: SearchCategory) => {
      dispatch(onSearchCategoryChanged({ searchCategory, ...filters }));
    },
    showOwnOnly: (value: boolean) => {
      mediumHapticFeedback();
      track('Verified Switch Toggled', { Status: value ? 'On' : 'Off' });
      dispatch(toggleVerifiedOnly({ value, searchText: text }));
    },
    /** Hers came with the first page. */
    loadMore: () => {
      if (isFetchingMore || ownOnly || !paging || paging.pageNumber >= paging.totalPages) return;
      dispatch(onCyorRootPropChanged('fetchingMoreIngredientsToAdd', true));
      load();
    },
    reload,
  };
}
