/*
 * Builds the texts that describe meals, ingredient lines and shopping items, and picks those of
 * the card for a day without meals. A meal is described by the number of its ingredients, while a
 * single ingredient passes through the unit helpers and then getMetricValueText, which joins
 * number and unit. The functions keep no state.
 */
import { Constants } from '@/constants/appConstants';
import { ButtonText, NutritionText } from '@/constants/texts';
import type { MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { feUnitTypeFormat, getAliasedUnit, getUnitType } from '@/helpers/units';
import { getMetricValueText } from './amountTexts';
import { isMeal } from './itemKinds';

/**
 * A missing or null list counts as 0, and the plural starts at 2, so an empty list gives "0
 * Ingredient". The shopping text tests the length first and doesn't get that far.
 */
const ingredientCount = ({ ingredients }: { ingredients?: readonly unknown[] | null }) => {
  const count = ingredients?.length ?? 0;
  return `${count} Ingredient${count > 1 ? 's' : ''}`;
};

/** "450 Calories, Vegetarian" */
export const getSubtitleForAddRecipeItemAsIngredient = (recipe: NutritionMeal) =>
  [
    recipe.totalCalories >= 0 && `${recipe.totalCalories} Calories`,
    feUnitTypeFormat(recipe.dietType?.type),
  ]
    .filter(Boolean)
    .join(', ');

/** What a line of the recipe editor holds: "3 Ingredients" or "2x Items". */
export function getTextMetaForCyorIngredientItem(item: MealIngredient | NutritionMeal) {
  if (isMeal(item)) return ingredientCount(item);
  // Past the check above, the item is a line with an amount and a unit. An amount of 0 or less
  // gives an empty text.
  return item.amount > 0
    ? getMetricValueText({
        unit: feUnitTypeFormat(getAliasedUnit(item.unit)),
        value: item.amount,
      })
    : '';
}

type ShoppingItem = {
  meal?: { ingredients?: readonly unknown[] | null } | null;
  unit_amount?: number | null;
  unit?: string | null;
  default_unit_type?: string | null;
  custom_unit?: string | null;
};

export function getTotalUnitTextForIngredientItem(item: ShoppingItem) {
  if (item.meal) return item.meal.ingredients?.length ? ingredientCount(item.meal) : '';
  // An empty unit falls back to the default just as a missing one does. The custom unit goes along
  // so that OTHER with SCOOPS ends as "Scoops".
  const unit = getAliasedUnit(getUnitType(item.unit || item.default_unit_type, item.custom_unit));
  return getMetricValueText({ unit, value: item.unit_amount ?? 0 });
}

export const getVerifiedTextForMeal = (isOwn: boolean) =>
  `${isOwn ? 'Created on' : 'Verified by'} ${Constants.appTitle}`.toUpperCase();

/** The card that stands in place of today's meals. */
export const getDataForNoMealsComponent = (hasPlan: boolean) =>
  hasPlan
    ? {
        title: NutritionText.PERSONALISED_MEAL_PLAN,
        cardTitle: NutritionText.DASHBOARD_MEAL_PLAN_TITLE,
        cardSubTitle: NutritionText.DASHBOARD_MEAL_PLAN_SUB_TITLE,
        cardActionBtnText: ButtonText.DASHBOARD_MEAL_PLAN_START_BTN,
      }
    : {
        title: NutritionText.TODAYS_MENU,
        cardTitle: NutritionText.ADD_TODAY_MEAL_TITLE,
        cardSubTitle: NutritionText.ADD_TODAY_MEAL_SUB_TITLE,
        cardActionBtnText: ButtonText.ADD_MEALS,
      };
