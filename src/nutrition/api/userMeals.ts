import type { NutritionChangeResult, NutritionMeal } from '@/helpers/nutritionRecords';
import type { NutritionMealInput } from '../rules/meals';
import { fetchNutritionList } from './fetchNutritionList';
import { mealFields } from './mealFields';
import { sendNutritionChange, sendNutritionQuery } from './sendNutritionQuery';

// The calls around the recipes that the member writes. Each gives undefined when it fails.

/** A recipe as the editor sends it. */
export type UserMealInput = Partial<NutritionMealInput>;

export const getMealsCreatedByUser = () =>
  fetchNutritionList<NutritionMeal>(
    'getUserCreatedMeals',
    GET_CREATED_MEALS,
    null,
    'userCreatedMeals',
  );

const GET_CREATED_MEALS = `
  query getUserCreatedMeals {
    Nutrition {
      userCreatedMeals { ${mealFields} }
    }
  }
`;

/** The same under an older name. */
export const getUserMeals = () =>
  fetchNutritionList<NutritionMeal>('getUserMeals', GET_MEALS, null, 'userCreatedMeals');

const GET_MEALS = `
  query getUserMeals {
    Nutrition {
      userCreatedMeals { ${mealFields} }
    }
  }
`;

/** `itemId` of the answer is that of the new recipe. */
export const createUserMeal = (mealData: UserMealInput) =>
  sendNutritionQuery<NutritionChangeResult>(
    'createUserMeal',
    CREATE_MEAL,
    { mealData },
    'createMeal',
  );

const CREATE_MEAL = `
  query createUserMeal($mealData: UserMealInput!) {
    Nutrition {
      createMeal(mealData: $mealData) { success itemId }
    }
  }
`;

export const updateUserMeal = (mealId: string, mealData: UserMealInput) =>
  sendNutritionChange<NutritionChangeResult>(
    'updateUserMeal',
    UPDATE_MEAL,
    { mealId, mealData },
    'updateMeal',
  );

const UPDATE_MEAL = `
  query updateUserMeal($mealId: String!, $mealData: UserMealInput!) {
    Nutrition {
      updateMeal(mealId: $mealId, mealData: $mealData) { success itemId }
    }
  }
`;

export const deleteUserMeal = (mealId: string) =>
  sendNutritionQuery<NutritionChangeResult>(
    'deleteUserMeal',
    DELETE_MEAL,
    { mealId },
    'deleteMeal',
  );

const DELETE_MEAL = `
  query deleteUserMeal($mealId: String!) {
    Nutrition {
      deleteMeal(mealId: $mealId) { success itemId }
    }
  }
`;
