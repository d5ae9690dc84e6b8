import { number, textRecord } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import { later, type ToCome } from '@/shell/screen/PlaceholderScreen';

export interface NutritionParamList {
  Nutrition: ToCome;
  Meal: ToCome;
  SearchMeals: ToCome;
  MyRecipeBook: ToCome;
  ShoppingList: ToCome;
  AddMealCalendarView: ToCome;
  NutritionCreateRecipe: ToCome;
  CyorScreen: ToCome;
  CyorPreview: ToCome;
  CyorMethod: ToCome;
  AddIngredient: ToCome;
  CreateEditIngredient: ToCome;
  WaterTracker: ToCome;
}

export const nutritionScreens: ScreensOf<NutritionParamList> = {
  Nutrition: { screen: later, byLink: { index: { optional: number } } },
  Meal: { screen: later, record: 'meal', byLink: { meal: textRecord } },
  SearchMeals: { screen: later },
  MyRecipeBook: { screen: later },
  ShoppingList: { screen: later },
  AddMealCalendarView: { screen: later },
  NutritionCreateRecipe: { screen: later },
  CyorScreen: { screen: later, gestureEnabled: false },
  CyorPreview: { screen: later },
  CyorMethod: { screen: later },
  AddIngredient: { screen: later },
  CreateEditIngredient: { screen: later },
  WaterTracker: { screen: later },
};
