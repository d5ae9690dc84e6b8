import { useFetched } from '@/components/hooks/useFetched';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { useAppDispatch } from '@/store/hooks';
import { fetchOpenedMeal } from './api/openedMeal';

type Opened = {
  meal?: NutritionMeal | Pick<NutritionMeal, 'id'>;
  mealId?: string;
  /** Prefer the version for the member's calorie range. */
  adaptCalorieRange?: boolean;
};

/**
 * The meal that a screen was opened with. A link knows only its id, and then it is fetched. What the screen does with it
 * comes from `useNutritionMeal(meal, navigation)`.
 */
export function useOpenedMeal({ meal: given, mealId, adaptCalorieRange = false }: Opened = {}) {
  const dispatch = useAppDispatch();
  const whole = given && 'name' in given ? given : undefined;
  const { data, failure, reload } = useFetched(
    async (id: string | undefined, adapts: boolean) => {
      if (whole) return [null, { data: whole }] as const;
      return id ? dispatch(fetchOpenedMeal(id, adapts)) : [new Error('No meal was named'), null];
    },
    whole ? undefined : (given?.id ?? mealId),
    adaptCalorieRange,
  );
  return { meal: whole ?? data, failure, reload };
}
