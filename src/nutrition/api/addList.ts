import { Constants } from '@/constants/appConstants';
import { present, uniqBy } from '@/helpers/lists';
import type {
  Ingredient,
  NutritionIngredientPage,
  NutritionMeal,
  NutritionMealSearchPage,
  NutritionPagingInfo,
} from '@/helpers/nutritionRecords';
import { tokenStore } from '@/services/api/tokenStore';
import type { AppDispatch, RootState } from '@/store/store';
import {
  searchCategoryChanged,
  storeIngredientsToAdd,
  storeMealsToAdd,
} from '../state/cyor/addList';
import type { Cyor, SearchCategory } from '../state/cyor/Cyor';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { getIngredients } from './ingredients';
import { getNutritionMeals } from './mealSearch';

// What can go into the recipe that the member writes comes page by page.

type Asked = {
  /** Without one the search that is there goes on. */
  searchText?: string;
  /** Begins with the first page. */
  initialise?: boolean;
};

type Filters = {
  /** The id of a diet. */
  diet?: string;
  /** The id of a calorie range. */
  calorieRange?: string;
};

const PAGE_SIZE = 25;

export const getIngredientsToAdd = (asked: Asked = {}) =>
  loadPage<Ingredient, NutritionIngredientPage>(asked, {
    category: Constants.ingredients,
    textProp: 'ingredientsSearchText',
    held: (cyor) => [cyor.officialIngredients, cyor.ingredientsPageData],
    fetchPage: getIngredients,
    itemsOf: ({ ingredients }) => ingredients,
    store: (page, ingredients, text) => storeIngredientsToAdd({ ...page, ingredients }, text),
  });

export const getMealsToAdd = ({ diet, calorieRange, ...asked }: Asked & Filters = {}) =>
  loadPage<NutritionMeal, NutritionMealSearchPage>(asked, {
    category: Constants.recipes,
    textProp: 'mealsSearchText',
    held: (cyor) => [cyor.officialMeals, cyor.mealsPagingData],
    fetchPage: (page, text) => getNutritionMeals(PAGE_SIZE, page, diet, text, null, calorieRange),
    itemsOf: ({ meals }) => meals,
    store: (page, meals, text) => storeMealsToAdd({ ...page, meals }, text),
  });

/** Shows the other category, by default with its own search, and loads it when nothing of it is there. */
export const onSearchCategoryChanged =
  ({ searchCategory, searchText, ...filters }: ChangedCategory) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { cyor } = getState();
    const toRecipes = searchCategory === Constants.recipes;
    const text = searchText ?? (toRecipes ? cyor.mealsSearchText : cyor.ingredientsSearchText);
    if (toRecipes && !cyor.officialMeals.length) {
      dispatch(getMealsToAdd({ searchText: text, ...filters, initialise: true }));
    }
    if (!toRecipes && !cyor.officialIngredients.length) {
      dispatch(getIngredientsToAdd({ searchText: text, initialise: true }));
    }
    dispatch(searchCategoryChanged(searchCategory, text));
  };
type ChangedCategory = Filters & { searchCategory: SearchCategory; searchText?: string };

type AddList<Item, Page> = {
  category: SearchCategory;
  textProp: 'ingredientsSearchText' | 'mealsSearchText';
  /** The server's items so far, and the page that brought the last of them. */
  held: (cyor: Cyor) => [Item[], NutritionPagingInfo | null];
  fetchPage: (page: number, text: string | null) => Promise<Page | undefined>;
  itemsOf: (page: Page) => Item[] | null | undefined;
  store: (
    page: Page,
    items: Item[],
    text: string,
  ) => ReturnType<typeof storeIngredientsToAdd | typeof storeMealsToAdd>;
};

/** The page that each category waits for. The latest load wins over an answer that is still on its way. */
const waiting = new Map<SearchCategory, { page: number }>();

tokenStore.onSessionEnd(() => waiting.clear());

const showProgress = () => (dispatch: AppDispatch) => {
  const loads = [...waiting.values()];
  const isFirst = ({ page }: { page: number }) => page === 1;
  dispatch(onCyorRootPropChanged('fetching', loads.some(isFirst)));
  dispatch(onCyorRootPropChanged('fetchingMoreIngredientsToAdd', !loads.every(isFirst)));
};

const markFailed =
  (category: SearchCategory, hasFailed: boolean) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const others = getState().cyor.failedCategories.filter((other) => other !== category);
    dispatch(onCyorRootPropChanged('failedCategories', hasFailed ? [...others, category] : others));
  };

const loadPage =
  <Item extends { id: string }, Page extends object>(
    { searchText, initialise }: Asked,
    { category, textProp, held, fetchPage, itemsOf, store }: AddList<Item, Page>,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const [items, paging] = held(getState().cyor);
    const page = initialise ? 1 : (paging?.pageNumber ?? 0) + 1;
    const load = { page };
    waiting.set(category, load);
    const text = searchText || getState().cyor[textProp];
    dispatch(onCyorRootPropChanged(textProp, text));
    dispatch(markFailed(category, false));
    dispatch(showProgress());

    const answer = await fetchPage(page, text || null);
    if (waiting.get(category) !== load) return;
    waiting.delete(category);
    const { cyor } = getState();
    // She may have typed on, or closed the editor.
    if (cyor[textProp] === text && (page === 1 || held(cyor)[1] === paging)) {
      if (!answer) dispatch(markFailed(category, true));
      const found = present(answer && itemsOf(answer));
      const all = page === 1 ? found : uniqBy([...items, ...found], ({ id }) => id);
      if (answer || page === 1) dispatch(store(answer ?? ({} as Page), all, text));
    }
    dispatch(showProgress());
  };
