import type {
  NutritionChangeResult,
  NutritionInformation,
  NutritionIngredientPage,
} from '@/helpers/nutritionRecords';
import { ingredientFields } from './mealFields';
import { sendNutritionQuery } from './sendNutritionQuery';

/** An ingredient as the member describes it. */
export type UserIngredientInput = {
  name: string;
  unit: string;
  /** How many units she entered the values for. */
  value: number;
  servingSize: number;
  /** Of one unit. */
  nutritionInformation: NutritionInformation;
};

const PAGE_SIZE = 25;

/** A page of what she may put into a recipe, counted from 1. */
export const getIngredients = (pageNumber: number, searchQuery?: string | null) =>
  sendNutritionQuery<NutritionIngredientPage>(
    'getIngredients',
    GET_INGREDIENTS,
    { pageSize: PAGE_SIZE, pageNumber, searchQuery },
    'getIngredients',
  );

const GET_INGREDIENTS = `
  query getIngredients($pageSize: Int, $pageNumber: Int, $searchQuery: String) {
    Nutrition {
      getIngredients(pageSize: $pageSize, pageNumber: $pageNumber, searchQuery: $searchQuery) {
        ingredients { ${ingredientFields} alternativeIngredients { ${ingredientFields} } }
        userIngredients { ${ingredientFields} alternativeIngredients { ${ingredientFields} } }
        pagingInfo { pageSize pageNumber searchQuery totalPages }
      }
    }
  }
`;

/** `itemId` of the answer is that of the new ingredient. */
export const createUserIngredient = (ingredientData: UserIngredientInput) =>
  sendNutritionQuery<NutritionChangeResult>(
    'createIngredient',
    CREATE_INGREDIENT,
    { ingredientData },
    'createIngredient',
  );

const CREATE_INGREDIENT = `
  query createIngredient($ingredientData: UserIngredientInput!) {
    Nutrition {
      createIngredient(ingredientData: $ingredientData) { success itemId message }
    }
  }
`;

export const deleteUserCreatedIngredient = (ingredientId: string) =>
  sendNutritionQuery<NutritionChangeResult>(
    'deleteUserIngredient',
    DELETE_INGREDIENT,
    { ingredientId },
    'deleteIngredient',
  );

const DELETE_INGREDIENT = `
  query deleteUserIngredient($ingredientId: String!) {
    Nutrition {
      deleteIngredient(ingredientId: $ingredientId) { success itemId }
    }
  }
`;
