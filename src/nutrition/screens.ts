import { number, textRecord } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import { later, type ToCome } from '@/shell/screen/PlaceholderScreen';
import type { MealParams } from './meal/MealScreen';
import type { AddMealCalendarParams } from './meal-plan/AddMealCalendarScreen';
import type { CyorScreenParams } from './recipe-editor/CyorScreen';
import type { SearchMealsParams } from './search/SearchMealsScreen';
import type { NutritionParams } from './tab/NutritionScreen';

export interface NutritionParamList {
  Nutrition: NutritionParams;
  Meal: MealParams;
  SearchMeals: SearchMealsParams;
  MyRecipeBook: undefined;
  ShoppingList: ToCome;
  AddMealCalendarView: AddMealCalendarParams;
  NutritionCreateRecipe: ToCome;
  CyorScreen: CyorScreenParams;
  CyorPreview: ToCome;
  CyorMethod: ToCome;
  AddIngredient: ToCome;
  CreateEditIngredient: ToCome;
  WaterTracker: ToCome;
}

export const nutritionScreens: ScreensOf<NutritionParamList> = {
  Nutrition: {
    screen: async () => (await import('./tab/NutritionScreen')).NutritionScreen,
    byLink: { index: { optional: number } },
  },
  Meal: {
    screen: async () => (await import('./meal/MealScreen')).MealScreen,
    record: 'meal',
    byLink: { meal: textRecord },
  },
  SearchMeals: {
    screen: async () => (await import('./search/SearchMealsScreen')).SearchMealsScreen,
  },
  MyRecipeBook: {
    screen: async () => (await import('./recipe-book/MyRecipeBookScreen')).MyRecipeBookScreen,
  },
  ShoppingList: { screen: later },
  AddMealCalendarView: {
    screen: async () => (await import('./meal-plan/AddMealCalendarScreen')).AddMealCalendarScreen,
  },
  NutritionCreateRecipe: { screen: later },
  CyorScreen: {
    screen: async () => (await import('./recipe-editor/CyorScreen')).CyorScreen,
    gestureEnabled: false,
    isBusy: ({ isEdited }) => !!isEdited,
  },
  CyorPreview: { screen: later },
  CyorMethod: { screen: later },
  AddIngredient: { screen: later },
  CreateEditIngredient: { screen: later },
  WaterTracker: { screen: later },
};
