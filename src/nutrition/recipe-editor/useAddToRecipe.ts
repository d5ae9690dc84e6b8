import { useRef } from 'react';
import { useStore } from 'react-redux';
import { POPUP_THEME_ID, RecipeEditorText } from '@/constants/texts';
import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { getUnitForUserMetric } from '@/helpers/units';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { deleteUserRecipe } from '../api/deleteUserRecipe';
import { deleteUserIngredient } from '../api/recipeEntries';
import { unitName } from '../rules/amounts';
import { isInRecipe } from '../rules/isInRecipe';
import {
  isMealAsCyorIngredient,
  isUserCreatedIngredient,
  isUserCreatedMeal,
} from '../rules/itemKinds';
import { addIngredient } from '../state/cyor/recipe';
import type { AddItem } from './AddListItem';
import { pickPortion } from './pickAmount';

/** In milliseconds. */
const DOUBLE_PRESS = 500;

/** What she does with a row of the add list. It reads the recipe when she does it, so that the rows stay as they are. */
export function useAddToRecipe(track: (event: string, properties?: object) => void) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isThere = (item: AddItem) => isInRecipe(item, store.getState().cyor.mealRecipe.ingredients);

  const lastAdded = useRef({ id: '', at: 0 });
  const onAddRecipe = (recipe: NutritionMeal) => {
    const { id, at } = lastAdded.current;
    if (id === recipe.id && Date.now() - at < DOUBLE_PRESS) return;
    if (isThere(recipe)) return alert('', RecipeEditorText.SHARES_INGREDIENT);
    track('Ingredient Added', {
      'Ingredient Name': recipe.name,
      Measurement: 'N/A',
      Metric: 'N/A',
      Type: 'Recipe',
      Verified: !isUserCreatedMeal(recipe),
    });
    dispatch(addIngredient(recipe));
    lastAdded.current = { id: recipe.id, at: Date.now() };
  };

  const onAddIngredient = (ingredient: Ingredient) => {
    mediumHapticFeedback();
    if (isThere(ingredient)) return alert('', RecipeEditorText.IS_IN_RECIPE);
    const isOwn = isUserCreatedIngredient(ingredient);
    const unit = ingredient.unitType ?? '';
    const system = store.getState().offlineData.profileData.default_metric_unit;
    pickPortion({
      ingredient,
      amount: (isOwn && ingredient.servingSize) || 0,
      unit: isOwn ? unit : getUnitForUserMetric(unit, system),
      popupName: POPUP_THEME_ID.AddIngredientValueToRecipe,
      onPicked: (line) => {
        track('Ingredient Added', {
          'Ingredient Name': ingredient.name,
          Measurement: line.amount,
          Metric: unitName(line.unit),
          Type: 'Ingredient',
          Verified: !isOwn,
        });
        mediumHapticFeedback();
        dispatch(addIngredient(line));
      },
    });
  };

  return {
    onAdd: (item: AddItem) =>
      isMealAsCyorIngredient(item)
        ? onAddRecipe(item as NutritionMeal)
        : onAddIngredient(item as Ingredient),
    onDelete: (item: AddItem) => {
      if (isMealAsCyorIngredient(item)) {
        track('Delete Meal', { 'Meal Name': item.name });
        dispatch(deleteUserRecipe(item));
      } else {
        dispatch(deleteUserIngredient(item as Ingredient));
      }
    },
  };
}
