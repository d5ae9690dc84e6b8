import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { HandedOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useOpenedMeal } from '../useOpenedMeal';
import { OpenedMeal } from './OpenedMeal';

export type MealParams =
  | {
      /** A link knows only its id. */
      meal?: NutritionMeal | Pick<NutritionMeal, 'id'>;
      mealId?: string;
      /** Prefer the version for the member's calorie range. */
      adaptCalorieRange?: boolean;
      /** The day of the plan that the meal is for, as 2025-03-01. */
      selectedDate?: string;
      /** The time of that day, where it is not the meal's own. */
      timeSlot?: string;
      /** It takes the place of what is planned for that time. */
      switchMeal?: boolean;
      /** Gets the meal in place of the plan. */
      onAddToPlan?: HandedOver<(meal: NutritionMeal) => void>;
      /** The screen that she came from, for analytics. */
      routeOrigin?: string;
    }
  | undefined;

/** A recipe: what it holds, what goes into it, and how it is made. */
export function MealScreen({ navigation, route: { params } }: ScreenProps<'Meal'>) {
  const { meal, failure, reload } = useOpenedMeal(params);
  if (!meal) return <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />;
  return <OpenedMeal key={meal.id} navigation={navigation} given={meal} params={params ?? {}} />;
}
