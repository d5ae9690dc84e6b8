import type { NutritionChangeResult, NutritionMealPlan } from '@/helpers/nutritionRecords';
import type { NutritionMealInput } from '../rules/meals';
import { fetchNutritionList } from './fetchNutritionList';
import { mealFields } from './mealFields';
import { sendNutritionChange, sendNutritionQuery } from './sendNutritionQuery';

// The calls around the meal plan. Each gives undefined when it fails; days are texts as 2025-03-01.

/** A meal on its way into the plan; the variation is null for the recipe itself. */
export type PlannedMealInput = NutritionMealInput & { variationId: string | null };

type ChangedPlans = NutritionChangeResult & { mealPlans?: NutritionMealPlan[] | null };

/** Lets the server choose the meals of a day. */
export const doItForMe = async (
  dateFrom: string,
  dietTypeId?: string,
  calorieRangeId?: string,
  dateTo?: string,
) =>
  (
    await sendNutritionChange<{ mealPlan?: NutritionMealPlan | null }>(
      'doItForMe',
      DO_IT_FOR_ME,
      { dateFrom, dateTo, dietTypeId, calorieRangeId },
      'doItForMe',
    )
  )?.mealPlan ?? undefined;

const DO_IT_FOR_ME = `
  query doItForMe($dateFrom: String!, $dateTo: String, $dietTypeId: String!, $calorieRangeId: String!) {
    Nutrition {
      doItForMe(dateFrom: $dateFrom, dateTo: $dateTo, dietTypeId: $dietTypeId, calorieRangeId: $calorieRangeId) {
        success
        message
        mealPlan { id date createdAt updatedAt meals { ${mealFields} } }
      }
    }
  }
`;

export const getUserMealPlans = (date: string, dateTo?: string) =>
  fetchNutritionList<NutritionMealPlan>(
    'getMealPlans',
    GET_PLANS,
    { date, dateTo },
    'getMealPlans',
  );

const GET_PLANS = `
  query getMealPlans($date: String!, $dateTo: String) {
    Nutrition {
      getMealPlans(date: $date, dateTo: $dateTo) {
        id
        date
        createdAt
        updatedAt
        meals { ${mealFields} variationId }
      }
    }
  }
`;

export const addMealDataToPlan = (mealData: PlannedMealInput, datesTo: readonly string[]) =>
  sendNutritionChange<ChangedPlans>(
    'addMealDataToPlan',
    ADD_MEAL_DATA,
    { mealData, datesTo },
    'addMealDataToPlan',
  );

const ADD_MEAL_DATA = `
  query addMealDataToPlan($mealData: UserMealInput!, $datesTo: [String!]!) {
    Nutrition {
      addMealDataToPlan(mealData: $mealData, datesTo: $datesTo) {
        success
        message
        mealPlans { id date createdAt updatedAt meals { ${mealFields} variationId } }
      }
    }
  }
`;

/** Adds a recipe as it is. */
export const addMealToUserPlan = (mealId: string, datesTo: readonly string[]) =>
  sendNutritionChange<ChangedPlans>(
    'addMealToPlan',
    ADD_MEAL,
    { mealId, datesTo },
    'addMealToPlan',
  );

const ADD_MEAL = `
  query addMealToPlan($mealId: String!, $datesTo: [String!]!) {
    Nutrition {
      addMealToPlan(mealId: $mealId, datesTo: $datesTo) {
        success
        message
        mealPlans { id date createdAt updatedAt meals { ${mealFields} } }
      }
    }
  }
`;

export const removeMealFromUserPlan = (mealId: string, dateTo: string) =>
  sendNutritionQuery<NutritionChangeResult>(
    'removeMealFromPlan',
    REMOVE_MEAL,
    { mealId, dateTo },
    'removeMealFromPlan',
  );

const REMOVE_MEAL = `
  query removeMealFromPlan($mealId: String!, $dateTo: String!) {
    Nutrition {
      removeMealFromPlan(mealId: $mealId, dateTo: $dateTo) { success itemId }
    }
  }
`;

export const duplicateUserMealPlan = (dateFrom: string, datesTo: readonly string[]) =>
  sendNutritionChange<NutritionChangeResult>(
    'duplicateMealPlan',
    DUPLICATE_PLAN,
    { dateFrom, datesTo },
    'duplicateMealPlan',
  );

const DUPLICATE_PLAN = `
  query duplicateMealPlan($dateFrom: String!, $datesTo: [String!]!) {
    Nutrition {
      duplicateMealPlan(dateFrom: $dateFrom, datesTo: $datesTo) { success itemId }
    }
  }
`;

/** Puts the same meals on several days. */
export const createMealPlan = (datesTo: readonly string[], meals: readonly NutritionMealInput[]) =>
  sendNutritionChange<NutritionChangeResult>(
    'createUserMealPlan',
    CREATE_PLAN,
    { datesTo, meals },
    'createMealPlan',
  );

const CREATE_PLAN = `
  query createUserMealPlan($datesTo: [String]!, $meals: [UserMealInput!]!) {
    Nutrition {
      createMealPlan(datesTo: $datesTo, meals: $meals) { success itemId }
    }
  }
`;

export const deleteMealPlan = (planDate: string) =>
  sendNutritionChange<NutritionChangeResult>(
    'deleteUserMealPlan',
    DELETE_PLAN,
    { planDate },
    'deleteMealPlan',
  );

const DELETE_PLAN = `
  query deleteUserMealPlan($planDate: String!) {
    Nutrition {
      deleteMealPlan(planDate: $planDate) { success itemId message }
    }
  }
`;
