/*
 * Joins the reducers of the recipe editor into one for the whole slice. An action runs through all
 * of them in turn, each receiving the state that the one before returned, so several can answer
 * the same action. The first handles what concerns the slice as a whole: setting a single field
 * and clearing.
 */
import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { CLEAR_CYOR, CLEAR_CYOR_PREVIEW, CYOR_ROOT_PROP_CHANGED } from '@/store/actionTypes';
import { addListReducer } from './addList';
import { type Cyor, initialCyor } from './Cyor';
import { previewReducer } from './preview';
import { recipeReducer } from './recipe';

/**
 * The type parameter ties the value to the field, so a wrong pair fails to compile.
 */
export const onCyorRootPropChanged = <Prop extends keyof Cyor>(prop: Prop, value: Cyor[Prop]) =>
  ({ type: CYOR_ROOT_PROP_CHANGED, payload: { prop, value } }) as const;
export const clearCyorData = () => ({ type: CLEAR_CYOR }) as const;
/** Her own recipes stay. */
export const clearCyorPreview = () => ({ type: CLEAR_CYOR_PREVIEW }) as const;

const wholeReducer = createReducer(initialCyor, (builder) => {
  builder
    .addCase(
      CYOR_ROOT_PROP_CHANGED,
      (cyor, { payload }: ReturnType<typeof onCyorRootPropChanged>) => {
        // The value replaces the field as a whole and is not merged into it.
        Object.assign(cyor, { [payload.prop]: payload.value });
      },
    )
    .addCase(CLEAR_CYOR, () => initialCyor)
    .addCase(CLEAR_CYOR_PREVIEW, ({ userGeneratedMeals }) => ({
      ...initialCyor,
      userGeneratedMeals,
    }));
});

/** Each looks after its share of the slice. */
const reducers = [wholeReducer, recipeReducer, addListReducer, previewReducer];

/**
 * Deleting a recipe, for example, takes it out of the recipe being written, then out of the add
 * list, then out of the preview.
 */
export const cyorReducer = (state: Cyor | undefined, action: UnknownAction): Cyor =>
  reducers.reduce((cyor, reduce) => reduce(cyor, action), state ?? initialCyor);
