import { RouteStack } from '../RouteStack';
import type { Routes } from './registry';
import { pick } from './screens';

const tab = (...names: Parameters<typeof pick>) => ({
  navigator: RouteStack,
  routes: pick(...names),
  screenOptions: { gestureEnabled: true },
});

/** The bar has an order of its own. */
export const tabRoutes: Routes = {
  Dashboard: tab('Dashboard', 'Planner', 'SearchWorkouts'),
  Workouts: tab('Workouts', 'SearchScreen', 'WorkoutChooseGuides', 'SingleFrequencyChooseGuide'),
  Nutrition: tab(
    'Nutrition',
    'ShoppingList',
    'SearchMeals',
    'MyRecipeBook',
    'Meal',
    'NutritionCreateRecipe',
    'CyorPreview',
    'CyorScreen',
    'CyorMethod',
    'AddIngredient',
    'CreateEditIngredient',
  ),
  Community: tab('Community', 'NotificationCentre'),
};
