import type { NutritionCalorieRange, NutritionMeal } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { isUserCreatedMeal } from '../rules/itemKinds';
import { mealInput } from '../rules/mealInput';
import { servingTotals } from '../rules/servingTotals';
import type { CyorMealRecipe } from '../state/cyor/Cyor';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { userMealCreated, userMealUpdated } from '../state/userMeals';
import { uploadSingleImage } from './uploadSingleImage';
import { createUserMeal, getMealsCreatedByUser, updateUserMeal } from './userMeals';

/** Saves the recipe in the editor, and gives it as the server has it now; undefined when that failed. */
export const saveRecipe = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { cyor, offlineData } = getState();
  dispatch(onCyorRootPropChanged('creatingRecipe', true));
  const meal = await send(cyor.mealRecipe, offlineData.nutritionSettings.calorieRange);
  dispatch(onCyorRootPropChanged('creatingRecipe', false));
  if (meal) {
    dispatch(isUserCreatedMeal(cyor.mealRecipe) ? userMealUpdated(meal) : userMealCreated(meal));
  }
  return meal;
};

async function send(
  recipe: CyorMealRecipe,
  calorieRange: NutritionCalorieRange | null,
): Promise<NutritionMeal | undefined> {
  const { imageUrl } = recipe;
  // A photo of the device may have an address like "blob:http://…".
  const photo = imageUrl?.startsWith('http') ? imageUrl : await uploadSingleImage(imageUrl ?? '');
  if (!photo) return;

  const input = mealInput(recipe, photo, calorieRange?.id);
  const ownId = isUserCreatedMeal(recipe) ? recipe.id : undefined;
  let answer = ownId ? await updateUserMeal(ownId, input) : await createUserMeal(input);
  // The server may have it, and only the answer was lost. No other recipe has a photo that was sent just now.
  if (!answer && !ownId && photo !== imageUrl) answer = await findByPhoto(photo);
  const id = answer?.itemId ?? ownId;
  if (!answer?.success || !id) return;
  return {
    ...(input as NutritionMeal),
    id,
    dietType: recipe.dietType,
    calorieRange,
    variations: [],
    ...servingTotals(recipe),
  };
}

async function findByPhoto(photo: string) {
  const hers = await getMealsCreatedByUser();
  const found = hers?.find(({ imageUrl }) => imageUrl === photo);
  return found && { success: true, itemId: found.id };
}
