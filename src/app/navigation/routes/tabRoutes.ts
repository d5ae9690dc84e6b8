import { later } from '../PlaceholderScreen';
import type { Routes } from './registry';

export const dashboardRoutes: Routes = {
  Dashboard: { screen: later, byLink: true },
  Planner: { screen: later, byLink: true },
  SearchWorkouts: { screen: later, byLink: true },
};

export const workoutsRoutes: Routes = {
  Workouts: { screen: later, byLink: true },
  SearchScreen: { screen: later, byLink: true },
  WorkoutChooseGuides: { screen: later, byLink: true },
  SingleFrequencyChooseGuide: { screen: later, byLink: true },
};

export const nutritionRoutes: Routes = {
  Nutrition: { screen: later, byLink: true },
  ShoppingList: { screen: later, byLink: true },
  SearchMeals: { screen: later, byLink: true },
  MyRecipeBook: { screen: later, byLink: true },
  Meal: { screen: later, byLink: true },
  NutritionCreateRecipe: { screen: later, byLink: true },
  CyorPreview: { screen: later, byLink: true },
  CyorScreen: { screen: later, byLink: true, options: { gestureEnabled: false } },
  CyorMethod: { screen: later, byLink: true },
  AddIngredient: { screen: later, byLink: true },
  CreateEditIngredient: { screen: later, byLink: true },
};

export const communityRoutes: Routes = {
  Community: { screen: later, byLink: true },
  NotificationCentre: { screen: later, byLink: true },
};
