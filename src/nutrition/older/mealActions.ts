export type MealRowState = {
  /** The row is a time of the meal plan. */
  mealPlanMeal?: boolean;
  /** That time has no meal yet. */
  Empty?: boolean;
  isEaten?: boolean;
  searchResult?: boolean;
  showAddButton?: boolean;
};

/** What the row of a meal offers at its right end. */
export function mealActions({
  mealPlanMeal,
  Empty,
  isEaten,
  searchResult,
  showAddButton,
}: MealRowState) {
  const isPlanned = mealPlanMeal && !Empty;
  return {
    swapAndDelete: isPlanned && !isEaten,
    favourite: isPlanned ? isEaten : searchResult && !showAddButton,
    add: showAddButton,
  };
}
