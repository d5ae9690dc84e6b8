import { Constants } from '@/constants/appConstants';
import type {
  Ingredient,
  MealIngredient,
  NutritionMeal,
  NutritionPagingInfo,
} from '@/helpers/nutritionRecords';
import type { LegacyMealPlanMeal } from '../LegacyMealPlanMeal';

/** `order` counts from 0. A step has no text before she writes it. */
export type MethodStep = { order: number; text?: string };

/** A line of the recipe in the editor: an ingredient, or a whole recipe in place of one. */
export type RecipeEntry = MealIngredient | NutritionMeal;

/** Other than in a stored recipe, the amounts are those of all servings. */
export type CyorMealRecipe = Omit<Partial<NutritionMeal>, 'methodSteps' | 'ingredients'> & {
  methodSteps?: MethodStep[];
  ingredients: RecipeEntry[];
};

/** Until its id is known it goes by its traits. A recipe that she had before may have the same, and is never it. */
export type SentRecipe = { id: string } | { traits: string; earlierIds: string[] };

export type SearchCategory = typeof Constants.recipes | typeof Constants.ingredients;

/** The recipe that the member is writing, and the lists from which she fills it. */
export type Cyor = {
  mealRecipe: CyorMealRecipe;
  savedMethods: MethodStep[];
  hasUnsavedMethods: boolean;
  /** The recipe is being saved. */
  creatingRecipe: boolean;
  /** A new recipe that was sent, and may be on the server without an answer. */
  sentRecipe?: SentRecipe;
  /** Who leaves loses something. */
  startedEditing: boolean;
  cyorInitiated: boolean;

  searchCategory: SearchCategory;
  /** Only her own recipes and ingredients are offered. */
  verifiedOnly: boolean;
  mealsSearchText: string;
  ingredientsSearchText: string;
  mealsPagingData: NutritionPagingInfo | null;
  ingredientsPageData: NutritionPagingInfo | null;
  /** Of all pages so far, as are the ingredients. */
  officialMeals: NutritionMeal[];
  officialIngredients: Ingredient[];
  userIngredients: Ingredient[];
  /** What is offered: her own first. */
  addIngredientData: (NutritionMeal | Ingredient)[];
  /** The first page is on its way. */
  fetching: boolean;
  fetchingMoreIngredientsToAdd: boolean;
  /** Whose latest page did not come. */
  failedCategories: SearchCategory[];

  /** Her own recipes, as the add list or the preview has them. */
  userGeneratedMeals: (NutritionMeal | LegacyMealPlanMeal)[];
  cyorPreviewData: LegacyMealPlanMeal[];
  searchMealsInPreview: boolean;
  /** The preview's latest call brought nothing. */
  previewFailed: boolean;
};

export const initialCyor: Cyor = {
  mealRecipe: { timeSlot: 'Breakfast', servingSize: 1, ingredients: [] },
  savedMethods: [],
  hasUnsavedMethods: false,
  creatingRecipe: false,
  startedEditing: false,
  cyorInitiated: false,

  searchCategory: Constants.ingredients,
  verifiedOnly: false,
  mealsSearchText: '',
  ingredientsSearchText: '',
  mealsPagingData: null,
  ingredientsPageData: null,
  officialMeals: [],
  officialIngredients: [],
  userIngredients: [],
  addIngredientData: [],
  fetching: false,
  fetchingMoreIngredientsToAdd: false,
  failedCategories: [],

  userGeneratedMeals: [],
  cyorPreviewData: [],
  searchMealsInPreview: false,
  previewFailed: false,
};
