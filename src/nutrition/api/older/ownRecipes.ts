/*
 * Sends the member's own recipes and their photos to the REST API and puts the results in the
 * slices. A recipe takes three requests: for itself, for its photo, and for the entry that places
 * it at a time of the day. They run one after another and stop at the first that throws, so the
 * finished entry is stored only when all three have passed.
 */
import { HTTP_STATUS_CODE_SUCCESS } from '@/constants/contentModel/httpStatus';
import { uuid } from '@/helpers/uuid';
import { deleteFile, openSavedFiles, savedFileAddress, saveFile } from '@/platform/savedFiles';
import type { FetchOptions } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import { requireConnection } from '@/services/api/requireConnection';
import { sendForm } from '@/services/api/sendForm';
import { GET_USER_INGREDIENTS, UPDATE_USER_RECIPE } from '@/store/actionTypes';
import type { AppDispatch, RootState } from '@/store/store';
import { onCyorRootPropChanged } from '../../state/cyor/cyorReducer';
import { userRecipeCreated } from '../../state/cyor/preview';
import type { LegacyMeal, LegacyMealPlanMeal } from '../../state/LegacyMealPlanMeal';
import { getMealPlan } from './mealPlan';
import { getUserGeneratedMeals } from './ownMeals';

// How the REST API keeps the recipes that a member writes. The recipe editor uses the nutrition API instead.

/** A recipe as that API takes it. */
type LegacyRecipe = { id?: number; time_slot?: string; diet_type?: string } & Record<
  string,
  unknown
>;

export const getUserIngredients = () => async (dispatch: AppDispatch) => {
  const [, response] = await fetchList<object>('/meals/my-ingredients/');
  if (!response) return;
  // The mark comes after the spread, so it wins over a value that the server sends.
  const data = response.data.map((ingredient) => ({ ...ingredient, isNotVerified: true }));
  dispatch({ type: GET_USER_INGREDIENTS, data });
};

/** Keeps the recipe, its photo and an entry for its time of the day. It fails with the first of them that fails. */
export const createUserRecipe = (recipe: {
  userRecipe: LegacyRecipe;
  image: string;
  calorie_range: string;
}) =>
  requireConnection(async (dispatch) => {
    const { userRecipe, image, calorie_range } = recipe;
    // First, because both the photo and the entry need the id that the server gives the recipe.
    const { id } = await send<LegacyMeal>('/meals/my-meals/', 'post', userRecipe);
    const meal = await uploadUserMealImage(image, id);
    const { time_slot, diet_type } = userRecipe;
    const entry = await send<LegacyMealPlanMeal>('/meals/my-meal-plan-meals/', 'post', {
      calorie_range,
      meal: id,
      time_slot,
      diet_type,
    }).finally(() => dispatch(onCyorRootPropChanged('creatingRecipe', false)));
    // The meal from the photo step replaces the one in the entry, since it has the new image.
    const created = { ...entry, meal, isNotVerified: true, favourite: false };
    dispatch(userRecipeCreated(created));
    return created;
  });

/** As `createUserRecipe`, for one that is there. */
export const updateUserMealPlanMeal = (changed: {
  mealPlanMeal: LegacyMealPlanMeal;
  userRecipe: LegacyRecipe & { id: number };
  image: string;
}) =>
  requireConnection(async (dispatch) => {
    const { mealPlanMeal, userRecipe, image } = changed;
    // An entry with a date stands in her plan, one without it in the list of her own recipes. Each
    // kind has its own address.
    const address = mealPlanMeal.date
      ? path`/meals/user-meal-plan/${mealPlanMeal.id}/`
      : path`/meals/my-meal-plan-meals/${mealPlanMeal.id}/`;
    const entry = await send<LegacyMealPlanMeal>(address, 'patch', mealPlanMeal);
    const { id } = await send<LegacyMeal>(
      path`/meals/my-meals/${userRecipe.id}/`,
      'put',
      userRecipe,
    );
    const meal = await uploadUserMealImage(image, id);
    // The heart is taken from the entry that was passed in, not from the answers.
    const updated = { ...entry, meal, isNotVerified: true, favourite: mealPlanMeal.favourite };
    dispatch({ type: UPDATE_USER_RECIPE, payload: { updatedMealPlanMeal: updated } });
    dispatch(onCyorRootPropChanged('creatingRecipe', false));
    // Neither this load nor the next is awaited, so the caller gets the updated entry without
    // them.
    dispatch(reloadCurrentMealPlanWeek());
    // With a date it was the entry in the plan that was sent, so the list of her recipes is loaded
    // again to show the change too.
    if (mealPlanMeal.date) dispatch(getUserGeneratedMeals());
    return updated;
  });

const reloadCurrentMealPlanWeek = () => (dispatch: AppDispatch, getState: () => RootState) => {
  // Without a current week there is nothing to load again.
  const { weekStartString, weekEndString } = getState().mealPlan.currentWeek;
  if (weekStartString && weekEndString) dispatch(getMealPlan(weekStartString, weekEndString));
};

/**
 * Turns the pair that `api.fetch` gives into a throw, which is what ends the chain of requests at
 * the first failure.
 */
async function send<Answer>(address: string, method: FetchOptions['method'], payload: object) {
  const [error, response] = await api.fetch<Answer>(address, { method, payload });
  if (error) throw error;
  return response.data;
}

/** The photo may lie on a server: then it comes to the device first. */
async function uploadUserMealImage(image: string, mealId: number) {
  // The name is set only for a photo on a server, `https` included. From here on it also tells
  // whether there is a copy to send and to delete.
  const copy = image.startsWith('http') ? `${uuid()}.jpeg` : undefined;
  try {
    if (copy && !(await saveFile(image, copy))) throw new Error('The photo could not be fetched');
    if (copy) await openSavedFiles([copy]);
    const photo = {
      image: copy ? savedFileAddress(copy) : image,
      filename: `${uuid()}.jpeg`,
      type: 'jpeg',
    };
    const [error, response] = await sendForm<LegacyMeal>(
      api,
      path`/meals/my-meals/${mealId}/`,
      { image: photo },
      'patch',
    );
    // An answer with another status or without data counts as a failure too, and may come without
    // an error of its own.
    if (response?.status !== HTTP_STATUS_CODE_SUCCESS || !response.data)
      throw error ?? new Error('No photo was kept');
    // The thumbnail becomes the address of the full image, whatever the answer had there.
    return { ...response.data, thumbnail: response.data.image };
  } finally {
    // Also runs when fetching or sending has thrown, so that the copy does not stay on the device.
    if (copy) await deleteFile(copy);
  }
}
