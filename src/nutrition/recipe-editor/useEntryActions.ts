import { useState } from 'react';
import { POPUP_THEME_ID } from '@/constants/texts';
import type { MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { mediumHapticFeedback } from '@/platform/haptics';
import { useAppDispatch } from '@/store/hooks';
import { extractIngredientsForMeal } from '../api/recipeEntries';
import { isMeal } from '../rules/itemKinds';
import type { RecipeEntry } from '../state/cyor/Cyor';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { removeIngredient, updateUserIngredient } from '../state/cyor/recipe';
import { pickPortion } from './pickAmount';

/** What she does with a line of the recipe, by the sheet that its button opens. */
export function useEntryActions(track: (event: string, properties?: object) => void) {
  const dispatch = useAppDispatch();
  const [entry, setEntry] = useState<RecipeEntry>();
  const [place, setPlace] = useState<number>();
  const [isVisible, setVisible] = useState(false);
  const markEdited = () => dispatch(onCyorRootPropChanged('startedEditing', true));

  return {
    onIngredientAction: (pressed: RecipeEntry, at: number) => {
      setEntry(pressed);
      setPlace(at);
      setVisible(true);
      mediumHapticFeedback();
      track('Create Recipe Sub Menu Activated');
    },

    /** For `EntryActionSheet`. */
    sheet: {
      entry,
      isVisible,
      onDismiss: () => setVisible(false),
      onChangePortion: (line: MealIngredient) => {
        track('Change Portion Size Initiated');
        pickPortion({
          ...line,
          popupName: POPUP_THEME_ID.CreateRecipeChangeIngredientPortionSize,
          onPicked: (changed) => {
            track('Portion Size Successfully Changed', {
              Metric: changed.unit,
              Value: changed.amount,
            });
            markEdited();
            dispatch(updateUserIngredient(changed, place));
          },
        });
      },
      onExpand: (meal: NutritionMeal) => {
        dispatch(extractIngredientsForMeal(meal));
      },
      onRemove: (removed: RecipeEntry) => {
        markEdited();
        const { name } = isMeal(removed) ? removed : removed.ingredient;
        track('Ingredient Removed', { 'Ingredient Name': name || 'Recipe' });
        dispatch(removeIngredient(removed, place));
      },
    },
  };
}
