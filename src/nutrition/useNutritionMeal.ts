import { useState } from 'react';
import { useMissing } from '@/components/hooks/useMissing';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { activeRoute } from '@/shell/navigation/findRoute';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deleteUserRecipe } from './api/deleteUserRecipe';
import { loadUserCreatedMeals } from './api/loadUserCreatedMeals';
import { isUserCreatedMeal } from './rules/itemKinds';
import { getTrackingPropertiesForMeal } from './rules/meals';
import {
  getMealDataOnVariationChanged,
  getSelectableRangesForMeal,
  type MealCalorieOption,
} from './rules/mealVariations';
import { useFavouritesMeals } from './useFavouritesMeals';

const moreActionModalTheme = 'Meal More Action Modal';

/**
 * A meal that a screen or a row of the plan shows, with its versions, its heart and what the member does with it. A
 * screen gets the meal from `useOpenedMeal`.
 */
export function useNutritionMeal(
  given: NutritionMeal | null | undefined,
  navigation?: Navigation | null,
  isInPlan = false,
) {
  const dispatch = useAppDispatch();
  const calories = useAppSelector(({ offlineData }) => offlineData.calories);
  const { favouriteMeals, isFavourite, toggleMealFavourite } = useFavouritesMeals();
  // A planned meal has the time of the plan, and only the recipe its own.
  const ownRecipe = useAppSelector(({ nutrition }) =>
    nutrition.userCreatedMeals.find(({ id }) => id === given?.id),
  );
  useMissing(isUserCreatedMeal(given) && !ownRecipe, () => dispatch(loadUserCreatedMeals()));
  const [choice, setChoice] = useState<{ of: string; option: MealCalorieOption }>();
  const [showMealMoreAction, setShowMealMoreAction] = useState(false);
  const [deletingMeal, setDeletingMeal] = useState(false);

  const favourite = given
    ? favouriteMeals
      ? isFavourite(given.id)
      : (given.isFavourite ?? false)
    : false;
  const meal = given ? { ...given, isFavourite: favourite } : undefined;

  // Another meal, or another version in the plan, begins with its own version again.
  const shown = `${given?.id} ${given?.variationId}`;
  const selectableCalorieRanges = getSelectableRangesForMeal(meal) ?? [];
  const selectedCalorieOption =
    choice?.of === shown ? choice.option : (plannedOption(meal) ?? selectableCalorieRanges[0]);
  const version =
    selectedCalorieOption && getMealDataOnVariationChanged(selectedCalorieOption, null, meal);
  // She may have planned it for another time than the one that its versions are written for.
  const selectedCommonMealData = version && { ...version, timeSlot: meal?.timeSlot };

  return {
    calories,
    meal,
    loadingMeal: !meal,
    selectedCalorieOption,
    selectableCalorieRanges,
    /** What is shown of the meal: that of the chosen version. */
    selectedCommonMealData,
    showMealMoreAction,
    deletingMeal,
    favourite,
    moreActionModalTheme,

    logMealMoreActionPopupOptionSelected: (option?: string | null) => {
      if (!option) return;
      TrackingServices.Mparticle.logPopupOptionSelected({
        popup_name: moreActionModalTheme,
        popup_option: option,
      });
    },
    onMoreMealAction: () => {
      mediumHapticFeedback();
      setShowMealMoreAction(true);
    },
    onHideMoreMealAction: () => setShowMealMoreAction(false),

    onCalorieOptionChanged: (option: MealCalorieOption) => {
      if (!getMealDataOnVariationChanged(option, selectedCalorieOption, meal)) return;
      setShowMealMoreAction(false);
      setChoice({ of: shown, option });
    },
    toggleFavourite: () => toggleMealFavourite(meal, favourite),

    /** Opens the recipe editor; from the plan with the day and the time that it is planned for. */
    onEditMeal: (selectedDate?: string) => {
      setShowMealMoreAction(false);
      if (!navigation || !meal) return;
      const edited = {
        editRecipe: true,
        meal: { ...meal, ...selectedCommonMealData, timeSlot: (ownRecipe ?? meal).timeSlot },
        routeOrigin: routeOriginOf(navigation),
      };
      const editor = NavigationScreens.CREATE_YOUR_OWN_RECIPE;
      const timeSlot = meal.timeSlot ?? undefined;
      if (isInPlan) navigation.navigate(editor, { ...edited, selectedDate, timeSlot });
      else navigation.replace(editor, edited);
    },

    /** Deletes a recipe of her own for good, and leaves the screen that shows it. Tells whether it has gone. */
    onDeleteUserMeal: async () => {
      setShowMealMoreAction(false);
      if (!meal) {
        alert(Errors.ERROR, Errors.NO_MEAL_TO_DELETE);
        return false;
      }
      setDeletingMeal(true);
      const isDeleted = await dispatch(deleteUserRecipe(meal));
      setDeletingMeal(false);
      if (isDeleted && navigation?.isFocused()) navigation.goBack();
      return isDeleted;
    },

    trackMealEvent: (event: string, properties: object = {}) => {
      const data = selectedCommonMealData;
      if (!data) return;
      const { calorieRange } = data;
      Analytics.track(event, {
        'Time Slot': data.timeSlot,
        'Meal Name': data.name,
        'Diet Type': data.dietType,
        'Cook Time': data.cookingTime,
        'Prep Time': data.preparationTime,
        Calories: data.totalCalories,
        Fat: data.totalFat,
        Carbs: data.totalCarbs,
        Protein: data.totalProtein,
        'Calorie Range': calorieRange ? `${calorieRange.from}-${calorieRange.to}` : 'None',
        ...properties,
      });
    },
    trackCdpEventForMeal: (event: string, properties: object = {}) => {
      TrackingServices.Mparticle.logEvent(event, {
        is_recipe_favourited: favourite,
        ...getTrackingPropertiesForMeal(meal),
        ...properties,
      });
    },
  };
}

/** The version that she has planned, if it is not the recipe itself. */
function plannedOption(meal?: NutritionMeal): MealCalorieOption | undefined {
  const variation = meal?.variations?.find(({ id }) => id === meal.variationId);
  return (
    meal &&
    variation && { mealId: meal.id, variationId: variation.id, calories: variation.totalCalories }
  );
}

/** Where she came from to the screen that is open. */
const routeOriginOf = (navigation: Navigation) => {
  const params = activeRoute(navigation.getState())?.params as { routeOrigin?: string } | undefined;
  return params?.routeOrigin;
};
