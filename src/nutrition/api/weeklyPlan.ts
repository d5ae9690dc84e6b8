import { Errors } from '@/constants/texts';
import { present } from '@/helpers/lists';
import type { MealPlanDay, NutritionMeal, NutritionMealPlan } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import type { AppDispatch, RootState } from '@/store/store';
import { isSameEntry } from '../rules/mealSlots';
import { formatNutritionMealInput } from '../rules/meals';
import { isWeekHeld, weekOfMeals } from '../rules/weekOfMeals';
import {
  addMealPlan,
  changeCalorieOption,
  deleteMealPlanMeal,
  setMealPlanLoading,
  storeDuplicatedMeals,
  storeMealInPlan,
  storeMealPlanDays,
  switchMealInPlan,
  updateMealPlans,
} from '../state/weeklyPlan';
import {
  addMealDataToPlan,
  doItForMe,
  duplicateUserMealPlan as duplicateOnServer,
  getUserMealPlans,
  type PlannedMealInput,
  removeMealFromUserPlan,
} from './mealPlans';

// What the member does with her meal plan. A failure is said here, and changes nothing. Days are texts as 2025-03-01.

/** Loads a week. `onDone` runs after a failure too. */
export const getMealPlan =
  (startDate: string, endDate: string, onDone?: () => void) => async (dispatch: AppDispatch) => {
    dispatch(setMealPlanLoading(true));
    const plans = await getUserMealPlans(startDate, endDate);
    if (plans) {
      const week = { startString: startDate, endString: endDate };
      dispatch(storeMealPlanDays(weekOfMeals(startDate, plans), week));
    } else {
      alert(Errors.ERROR, Errors.GENERIC);
    }
    dispatch(setMealPlanLoading(false, plans ? null : startDate));
    onDone?.();
  };

/** As `getMealPlan`, unless the week is held. */
export const needMealPlan =
  (startDate: string, endDate: string, onDone?: () => void) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (isWeekHeld(getState().nutrition.mealPlan.data, startDate)) onDone?.();
    else await dispatch(getMealPlan(startDate, endDate, onDone));
  };

/** Sends a change of the plan, and says when the server does not take it. */
const changePlan =
  <Answer extends object>(
    request: () => Promise<Answer | undefined>,
    onSuccess: (answer: Answer) => void,
  ) =>
  async (dispatch: AppDispatch) => {
    dispatch(setMealPlanLoading(true));
    const answer = await request();
    dispatch(setMealPlanLoading(false));
    // A day that the server has filled comes without a word on its success.
    const isTaken = answer && (!('success' in answer) || answer.success);
    if (isTaken) onSuccess(answer);
    else alert(Errors.ERROR, Errors.GENERIC);
  };

const mealInput = (meal: NutritionMeal): PlannedMealInput => ({
  ...formatNutritionMealInput(meal),
  variationId: meal.variationId ?? null,
});

/** Plans another version of a meal; without a variation the recipe itself. */
export const changeMealPlanMealCalorieOption =
  (date: string, meal: NutritionMeal, variationId: string | null = null) =>
  (dispatch: AppDispatch) =>
    dispatch(
      changePlan(
        () => addMealDataToPlan(mealInput({ ...meal, variationId }), [date]),
        () => dispatch(changeCalorieOption(date, meal, variationId)),
      ),
    );

/** Puts the meals of a day on other days, in the place of theirs. `onSuccess` gets these days. */
export const duplicateUserMealPlan =
  (
    date: string,
    datesTo: readonly string[],
    meals: readonly NutritionMeal[],
    onSuccess?: (days: MealPlanDay[]) => void,
  ) =>
  (dispatch: AppDispatch) =>
    dispatch(
      changePlan(
        () => duplicateOnServer(date, datesTo),
        () => {
          const uneaten = meals.map(({ eaten: _eaten, ...meal }) => meal);
          dispatch(storeDuplicatedMeals(datesTo, uneaten));
          onSuccess?.(datesTo.map((target) => ({ date: target, meals: uneaten })));
        },
      ),
    );

/**
 * Adds a meal to some days. A day has one meal for each time slot: the new one takes the place of the former. With a
 * time slot it is planned for that one, whatever its own is; `switchMeal` tells that a meal stands there.
 */
export const addMealToPlanAction =
  (
    datesTo: readonly string[],
    recipe: NutritionMeal,
    switchMeal?: boolean,
    timeSlot?: string | null,
    onSuccess?: () => void,
  ) =>
  (dispatch: AppDispatch) => {
    const meal = timeSlot ? { ...recipe, timeSlot } : recipe;
    return dispatch(
      changePlan(
        () => addMealDataToPlan(mealInput(meal), datesTo),
        ({ mealPlans }) => {
          const store = switchMeal && timeSlot ? switchMealInPlan : storeMealInPlan;
          dispatch(store({ meal, datesTo, timeSlot, switchMeal }));
          dispatch(updateMealPlans(present(mealPlans).map((plan) => withMeal(plan, meal))));
          onSuccess?.();
        },
      ),
    );
  };

/** The server's day with the meal as the member has it, in the place of its copy. */
const withMeal = (plan: NutritionMealPlan, meal: NutritionMeal) => ({
  ...plan,
  meals: present(plan.meals).map((planned) => (isSameEntry(planned, meal) ? meal : planned)),
});

/** Lets the server choose the meals of a day. */
export const doItForMeAction =
  (date: string, dietTypeId?: string, calorieRangeId?: string) => (dispatch: AppDispatch) =>
    dispatch(
      changePlan(
        () => doItForMe(date, dietTypeId, calorieRangeId),
        (mealPlan) => dispatch(addMealPlan(mealPlan)),
      ),
    );

export const removeMealFromPlan =
  (mealId: string, date: string, onSuccess?: () => void) => (dispatch: AppDispatch) =>
    dispatch(
      changePlan(
        () => removeMealFromUserPlan(mealId, date),
        () => {
          dispatch(deleteMealPlanMeal(mealId, date));
          onSuccess?.();
        },
      ),
    );
