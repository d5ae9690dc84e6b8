import { day, flag, number, text, textRecord } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { MealParams } from './meal/MealScreen';
import type { AddMealCalendarParams } from './meal-plan/AddMealCalendarScreen';
import type { LegacySearchMealsParams } from './older/LegacySearchMealsScreen';
import type { CreateEditIngredientParams } from './recipe-editor/CreateEditIngredientScreen';
import type { CyorMethodParams } from './recipe-editor/CyorMethodScreen';
import type { CyorScreenParams } from './recipe-editor/CyorScreen';
import type { SearchMealsParams } from './search/SearchMealsScreen';
import type { ShoppingListParams } from './shopping-list/ShoppingListScreen';
import type { NutritionParams } from './tab/NutritionScreen';

export interface NutritionParamList {
  Nutrition: NutritionParams;
  Meal: MealParams;
  SearchMeals: SearchMealsParams & LegacySearchMealsParams;
  MyRecipeBook: undefined;
  ShoppingList: ShoppingListParams;
  AddMealCalendarView: AddMealCalendarParams;
  NutritionCreateRecipe: undefined;
  CyorScreen: CyorScreenParams;
  CyorPreview: undefined;
  CyorMethod: CyorMethodParams;
  AddIngredient: undefined;
  CreateEditIngredient: CreateEditIngredientParams;
  WaterTracker: undefined;
}

const nutritionTab = (value: unknown) =>
  value === 'recipes' || value === 'mealPlan' ? value : undefined;

export const nutritionScreens: ScreensOf<NutritionParamList> = {
  Nutrition: {
    screen: async () => (await import('./tab/NutritionScreen')).NutritionScreen,
    byLink: {
      index: { optional: number },
      nutritionTab: { optional: nutritionTab },
      selectedDate: { optional: day },
    },
  },
  Meal: {
    screen: async () => (await import('./meal/MealScreen')).MealScreen,
    record: ['meal', 'mealId'],
    byLink: {
      meal: { optional: textRecord },
      mealId: { optional: text },
      adaptCalorieRange: { optional: flag },
    },
  },
  SearchMeals: {
    screen: async () => (await import('./search/SearchMealsScreen')).SearchMealsScreen,
    record: ['selectedDate', 'timeSlot', 'dietTypeId'],
    byLink: {
      timeSlot: { optional: text },
      dietTypeId: { optional: text },
      slot: { optional: text },
      favourites: { optional: flag },
    },
  },
  MyRecipeBook: {
    screen: async () => (await import('./recipe-book/MyRecipeBookScreen')).MyRecipeBookScreen,
    byLink: {},
  },
  ShoppingList: {
    screen: async () => (await import('./shopping-list/ShoppingListScreen')).ShoppingListScreen,
    byLink: { selectedWeek: { optional: day } },
  },
  AddMealCalendarView: {
    screen: async () => (await import('./meal-plan/AddMealCalendarScreen')).AddMealCalendarScreen,
  },
  NutritionCreateRecipe: {
    screen: async () =>
      (await import('./older/NutritionCreateRecipeScreen')).NutritionCreateRecipeScreen,
    byLink: {},
  },
  CyorScreen: {
    screen: async () => (await import('./recipe-editor/CyorScreen')).CyorScreen,
    gestureEnabled: false,
    isBusy: ({ isEdited }) => !!isEdited,
  },
  CyorPreview: {
    screen: async () => (await import('./older/CyorPreviewScreen')).CyorPreviewScreen,
    byLink: {},
  },
  CyorMethod: {
    screen: async () => (await import('./recipe-editor/CyorMethodScreen')).CyorMethodScreen,
    byLink: {},
  },
  AddIngredient: {
    screen: async () => (await import('./recipe-editor/AddIngredientScreen')).AddIngredientScreen,
  },
  CreateEditIngredient: {
    screen: async () =>
      (await import('./recipe-editor/CreateEditIngredientScreen')).CreateEditIngredientScreen,
  },
  WaterTracker: {
    screen: async () => (await import('./water/WaterTrackerScreen')).WaterTrackerScreen,
    byLink: {},
  },
};
