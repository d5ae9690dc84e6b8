import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';

/** On these the member does one thing and goes back. */
const withoutBar = new Set<string | undefined>([
  'NotificationCentre',
  'Meal',
  'NutritionCreateRecipe',
  'CyorMethod',
  'CyorScreen',
  'CyorPreview',
  'AddIngredient',
  'CreateEditIngredient',
]);

/** Whether the bar shows below what a tab shows now. */
export const hasTabBar = (tab: Route<string>) => !withoutBar.has(getFocusedRouteNameFromRoute(tab));
