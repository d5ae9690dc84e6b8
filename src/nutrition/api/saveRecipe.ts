import { ONE_MINUTE } from '@/constants/time';
import type { NutritionCalorieRange, NutritionMeal } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { isMeal, isUserCreatedMeal } from '../rules/itemKinds';
import { mealInput } from '../rules/mealInput';
import { servingTotals } from '../rules/servingTotals';
import type { CyorMealRecipe, SentRecipe } from '../state/cyor/Cyor';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { userMealCreated, userMealUpdated } from '../state/userMeals';
import { uploadSingleImage } from './uploadSingleImage';
import {
  createUserMeal,
  getMealsCreatedByUser,
  type UserMealInput,
  updateUserMeal,
} from './userMeals';

/** Saves the recipe in the editor, and gives it as the server has it now; undefined when that failed. */
export const saveRecipe = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { cyor, offlineData } = getState();
  dispatch(onCyorRootPropChanged('creatingRecipe', true));
  const meal = await send(cyor.mealRecipe, offlineData.nutritionSettings.calorieRange, (input) =>
    dispatch(createRecipe(input)),
  );
  dispatch(onCyorRootPropChanged('creatingRecipe', false));
  if (meal) {
    // Her recipes may have been loaded since a new one was first sent.
    const isHeld = getState().nutrition.userCreatedMeals.some(({ id }) => id === meal.id);
    const isNew = !isHeld && !isUserCreatedMeal(cyor.mealRecipe);
    dispatch(isNew ? userMealCreated(meal) : userMealUpdated(meal));
  }
  return meal;
};

async function send(
  recipe: CyorMealRecipe,
  calorieRange: NutritionCalorieRange | null,
  create: typeof createUserMeal,
): Promise<NutritionMeal | undefined> {
  const { imageUrl } = recipe;
  // A photo of the device may have an address like "blob:http://…".
  const photo = imageUrl?.startsWith('http') ? imageUrl : await uploadSingleImage(imageUrl ?? '');
  if (!photo) return;

  const input = mealInput(recipe, photo, calorieRange?.id);
  const ownId = isUserCreatedMeal(recipe) ? recipe.id : undefined;
  const answer = ownId ? await updateUserMeal(ownId, input) : await create(input);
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

/** The server may have a recipe whose answer was lost: it is looked for at once, and before she tries again. */
const createRecipe =
  (input: UserMealInput) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const startedAt = Date.now();
    const { sentRecipe, mealRecipe } = getState().cyor;
    const remember = (sent: SentRecipe) => {
      // A link may have led her to another recipe meanwhile.
      if (getState().cyor.mealRecipe.id !== mealRecipe.id) return;
      dispatch(onCyorRootPropChanged('sentRecipe', sent));
    };

    // Those in the store may not have been loaded.
    const hers = await getMealsCreatedByUser();
    if (!hers) return;
    const held = sentRecipe && findSent(hers, sentRecipe);
    if (held) {
      // She may have changed it since, and this answer can be lost too.
      remember({ id: held.id });
      const answer = await updateUserMeal(held.id, input);
      return answer && { ...answer, itemId: held.id };
    }

    const sent = { traits: traitsOf(input), earlierIds: hers.map(({ id }) => id) };
    remember(sent);
    const answer = await createUserMeal(input);
    // After a minute she has waited long enough.
    if (answer || Date.now() - startedAt >= ONE_MINUTE) return answer;
    const created = findSent((await getMealsCreatedByUser()) ?? [], sent);
    return created && { success: true, itemId: created.id };
  };

const findSent = (hers: NutritionMeal[], sent: SentRecipe) =>
  hers.find((meal) =>
    'id' in sent
      ? meal.id === sent.id
      : !sent.earlierIds.includes(meal.id) && traitsOf(meal) === sent.traits,
  );

type Traits = Partial<Pick<NutritionMeal, 'name' | 'imageUrl' | 'methodSteps' | 'ingredients'>>;

/** What tells a recipe from her others. Copies of the same one share their photo, and often their name. */
const traitsOf = ({ name, imageUrl, methodSteps, ingredients }: Traits) =>
  JSON.stringify([
    name,
    imageUrl,
    (methodSteps ?? []).filter(Boolean),
    (ingredients ?? []).map(
      (line) => !isMeal(line) && [line.ingredient.id, Math.round(line.amount)],
    ),
  ]);
