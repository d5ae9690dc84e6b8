import { later } from '../PlaceholderScreen';
import { RouteStack } from '../RouteStack';
import type { Routes } from './registry';

const dashboardRoutes: Routes = {
  Dashboard: {
    screen: () => import('@/dashboard/Dashboard').then((file) => file.Dashboard),
    byLink: true,
  },
  Planner: { screen: later, byLink: true },
  SearchWorkouts: { screen: later, byLink: true },
};

const workoutsRoutes: Routes = {
  Workouts: { screen: later, byLink: true },
  SearchScreen: { screen: later, byLink: true },
  WorkoutChooseGuides: { screen: later, byLink: true },
  SingleFrequencyChooseGuide: { screen: later, byLink: true },
};

const nutritionRoutes: Routes = {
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

const communityRoutes: Routes = {
  Community: { screen: later, byLink: true },
  NotificationCentre: { screen: later, byLink: true },
};

const tab = (routes: Routes) => ({
  navigator: RouteStack,
  routes,
  screenOptions: { gestureEnabled: true },
});

/** The bar has an order of its own. */
export const tabRoutes: Routes = {
  Dashboard: tab(dashboardRoutes),
  Workouts: tab(workoutsRoutes),
  Nutrition: tab(nutritionRoutes),
  Community: tab(communityRoutes),
};
