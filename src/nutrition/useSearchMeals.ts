import { NUTRITION_EATING_TIME } from '@/constants/contentModel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  leaveSearch,
  searchInCatalogue,
  searchInFavourites,
  searchInUserCreated,
} from './api/mealSearch';
import { getNutritionEatingTimeTitle } from './rules/eatingTimes';
import { changeSearchTimeSlotAction, setSearchFor } from './state/mealSearch';

type Text = string | null;

const nutritionTags = Object.values(NUTRITION_EATING_TIME).map((timeSlot) => ({
  timeSlot,
  name: getNutritionEatingTimeTitle(timeSlot),
}));

/**
 * The search for meals, whose results come page by page. The latest search wins. `hasFailed` tells a failure from an
 * empty list; after a failed page the next end of the list asks for it again.
 */
export function useSearchMeals() {
  const dispatch = useAppDispatch();
  const search = useAppSelector(({ nutrition }) => nutrition.searchMeals);

  return {
    ...search,
    nutritionTags,
    changeSearchTimeSlot: (timeSlot?: Text) => {
      dispatch(changeSearchTimeSlotAction(timeSlot));
    },
    /** `refetch`: a new search; otherwise the next page. */
    getSearchMeals: (
      inFavourites: boolean,
      dietTypeId?: Text,
      timeSlot?: Text,
      searchQuery?: Text,
      calorieRangeId?: Text,
      refetch?: boolean,
    ) => {
      if (inFavourites) dispatch(searchInFavourites(timeSlot, searchQuery));
      else {
        dispatch(searchInCatalogue({ dietTypeId, timeSlot, searchQuery, calorieRangeId }, refetch));
      }
    },
    searchInFavourites: (timeSlot?: Text, searchQuery?: Text) => {
      dispatch(searchInFavourites(timeSlot, searchQuery));
    },
    searchInUserCreated: (timeSlot?: Text, searchQuery?: Text, favouritesOnly?: boolean) => {
      dispatch(searchInUserCreated(timeSlot, searchQuery, favouritesOnly));
    },
    setSearchFor: (tab?: Text) => {
      dispatch(setSearchFor(tab));
    },
    clearSearchMeals: () => {
      dispatch(leaveSearch());
    },
  };
}
