import type { ReactNode } from 'react';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { MealRow } from './MealRow';
import { MealTitle } from './MealTitle';

type FoundMealProps = {
  meal: NutritionMeal;
  onPress: () => void;
  /** At the end of the row. */
  button: ReactNode;
};

/** A meal in a long list. */
export const FoundMeal = ({ meal, onPress, button }: FoundMealProps) => (
  <MealRow picture={meal.imageUrl} onPress={onPress} button={button}>
    <MealTitle slot={meal.timeSlot} name={meal.name} />
  </MealRow>
);
