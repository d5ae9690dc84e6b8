import { present } from '@/helpers/lists';
import type { MealPlanDay, NutritionMeal, NutritionMealPlan } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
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

// What the member does with her meal plan. A change that fails is said here, and changes nothing. Days are texts as
// 2025-03-01.

/** Loads a week. After a failure, which the plan shows in its place, `onDone` runs too. */
export const getMealPlan =
  (startDate: string, endDate: string, onDone?: () => void) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { timesForgotten } = getState().nutrition.mealPlan;
    dispatch(setMealPlanLoading(true));
    const plans = await getUserMealPlans(startDate, endDate);
    dispatch(setMealPlanLoading(false));

    const week = { startString: startDate, endString: endDate };
    if (!plans) {
      dispatch(storeMealPlanDays(undefined, week));
    } else if (getState().nutrition.mealPlan.timesForgotten === timesForgotten) {
      dispatch(storeMealPlanDays(weekOfMeals(startDate, plans), week));
    }
    onDone?.();
  };

/** As `getMealPlan`, unless the week is held. */
export const needMealPlan =
  (startDate: string, endDate: string, onDone?: () => void) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (isWeekHeld(getState().nutrition.mealPlan.data, startDate)) onDone?.();
    else await dispatch(getMealPlan(startDate, endDate, onDone));
  };

/** Loads a day anew, if it is held. */
const reloadDay = (date: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getState().nutrition.mealPlan.data.some((day) => day.date === date)) return;
  const plans = await getUserMealPlans(date, date);
  if (plans) dispatch(updateMealPlans(weekOfMeals(date, plans).slice(0, 1)));
};

/**
 * Sends a change of some days, tells whether the server has taken it, and says so to her when it has not. The days are
 * then loaded anew: what she wanted to change may have gone there.
 */
const changePlan =
  <Answer extends object>(
    dates: readonly string[],
    request: () => Promise<Answer | undefined>,
    onSuccess: (answer: Answer) => void,
  ) =>
  async (dispatch: AppDispatch) => {
    dispatch(setMealPlanLoading(true));
    const answer = await request();
    // A day that the server has filled comes without a word on its success.
    const isTaken = answer !== undefined && (!('success' in answer) || Boolean(answer.success));
    if (!isTaken) await Promise.all(dates.map((date) => dispatch(reloadDay(date))));
    dispatch(setMealPlanLoading(false));
    if (isTaken) onSuccess(answer);
    else dispatch(tellFailure());
    return isTaken;
  };

const mealInput = (meal: NutritionMeal): PlannedMealInput => ({
  ...formatNutritionMealInput(meal),
  variationId: meal.variationId || null,
});

/** Plans another version of a meal; without a variation the recipe itself. */
export const changeMealPlanMealCalorieOption =
  (date: string, meal: NutritionMeal, variationId?: string | null) => (dispatch: AppDispatch) =>
    dispatch(
      changePlan(
        [date],
        () => addMealDataToPlan(mealInput({ ...meal, variationId }), [date]),
        () => dispatch(changeCalorieOption(date, meal, variationId || null)),
      ),
    );

/** Puts the meals of a day, if there are any, on other days in the place of theirs. `onSuccess` gets these days. */
export const duplicateUserMealPlan =
  (
    date: string,
    datesTo: readonly string[],
    meals: readonly NutritionMeal[],
    onSuccess?: (days: MealPlanDay[]) => void,
  ) =>
  async (dispatch: AppDispatch) => {
    if (meals.length === 0) return;
    await dispatch(
      changePlan(
        datesTo,
        () => duplicateOnServer(date, datesTo),
        () => {
          const uneaten = meals.map(({ eaten: _eaten, ...meal }) => meal);
          dispatch(storeDuplicatedMeals(datesTo, uneaten));
          onSuccess?.(datesTo.map((target) => ({ date: target, meals: uneaten })));
        },
      ),
    );
  };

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
        datesTo,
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
        [date],
        () => doItForMe(date, dietTypeId, calorieRangeId),
        (mealPlan) => dispatch(addMealPlan(mealPlan)),
      ),
    );

/** Takes one meal off a day. She may eat the same recipe at another time of it. */
export const removeMealFromPlan =
  (meal: NutritionMeal, date: string, onSuccess?: () => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const day = getState().nutrition.mealPlan.data.find((held) => held.date === date);
    const others = (day?.meals ?? []).filter(
      (planned) => planned.id === meal.id && !isSameEntry(planned, meal),
    );
    const remove = async () => {
      const answer = await removeMealFromUserPlan(meal.id, date);
      const wasThere = answer?.success;
      if (!wasThere && !(await isGone(meal, date))) return answer;
      // The server has taken the recipe off the whole day.
      for (const other of others) {
        const planned = await addMealDataToPlan(mealInput(other), [date]);
        if (!planned?.success) return planned;
      }
      // What she has planned elsewhere may stand in its place.
      if (!wasThere) await dispatch(reloadDay(date));
      return { success: true };
    };
    return dispatch(
      changePlan([date], remove, () => {
        dispatch(deleteMealPlanMeal(meal, date));
        onSuccess?.();
      }),
    );
  };

/** She may have removed it elsewhere, or only the answer was lost. */
async function isGone({ id }: NutritionMeal, date: string) {
  const plans = await getUserMealPlans(date, date);
  return (
    plans !== undefined &&
    !plans.some(({ meals }) => present(meals).some((planned) => planned.id === id))
  );
}
