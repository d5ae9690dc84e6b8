/** In kilocalories and grams. */
export type NutritionInformation = {
  id?: string | null;
  calories: number;
  protein: number;
  carbs: number;
  fat: number;
  ofWhichSugars?: number | null;
  ofWhichSaturatedFats?: number | null;
};

/**
 * Verified, with values for 100 grams or millilitres, or made by a member, with values for one of
 * her units.
 */
export type Ingredient = {
  id: string;
  name: string;
  type?: string | null;
  group?: string | null;
  unitType?: string | null;
  /** It can be counted in pieces. */
  isItemsNumber?: boolean | null;
  /** It can be measured in spoons and cups, like every liquid. */
  isSpoonValues?: boolean | null;
  /** Grams or millilitres of one item; for a member's own, what she entered its values for. */
  servingSize?: number | null;
  servingGramsPerMl?: number | null;
  nutritionInformation: NutritionInformation;
  /** Only handed on. */
  allergens?: unknown;
  /** What a member may take in its place. They have no alternatives of their own. */
  alternativeIngredients?: Ingredient[] | null;
};

/** An ingredient as part of a meal; the amount is that of one serving. */
export type MealIngredient = { ingredient: Ingredient; unit: string; amount: number };

export type NutritionDietType = {
  id: string;
  /** The name for members. */
  type: string;
  description?: string | null;
  /** Of the app's icons. */
  icon?: string | null;
};

/** Daily calories, both ends included. */
export type NutritionCalorieRange = { id: string; from: number; to: number };

/** A recipe. Her own have "user." in their ids. */
export type NutritionMeal = {
  id: string;
  name: string;
  imageUrl?: string | null;
  cookingTime?: number | null;
  preparationTime?: number | null;
  servingSize?: number | null;
  dietType?: NutritionDietType | null;
  dietTypeId?: string | null;
  allergyInformation?: string | null;
  methodSteps?: string[] | null;
  calorieRange?: NutritionCalorieRange | null;
  timeSlot?: string | null;
  ingredients?: (MealIngredient | NutritionMeal)[] | null;
  /** The same recipe for other calorie ranges. */
  variations?: NutritionMeal[] | null;
  /** In the plan: the variation that she eats; none for the recipe itself. */
  variationId?: string | null;
  /** In the plan. */
  eaten?: boolean | null;
  isNew?: boolean | null;
  isFavourite?: boolean | null;
  totalCalories: number;
  totalProtein: number;
  totalCarbs: number;
  totalFat: number;
};

/** A day of the meal plan, as 2025-03-01. */
export type MealPlanDay = { date: string; meals: NutritionMeal[] };

/** A day of the meal plan as the server has it. */
export type NutritionMealPlan = {
  id?: string | null;
  date: string;
  meals?: (NutritionMeal | null)[] | null;
  createdAt?: string | null;
  updatedAt?: string | null;
};

/** What the server says to a change. */
export type NutritionChangeResult = {
  success: boolean;
  /** Of the record that was made or changed. */
  itemId?: string | null;
  message?: string | null;
};

/** Pages count from 1. */
export type NutritionPagingInfo = {
  pageSize: number;
  pageNumber: number;
  searchQuery?: string | null;
  totalPages: number;
};

export type NutritionMealSearchPage = {
  meals?: NutritionMeal[] | null;
  /** Her own, which come with every page. */
  userMeals?: NutritionMeal[] | null;
  pagingInfo?: NutritionPagingInfo | null;
};

export type NutritionIngredientPage = {
  ingredients?: Ingredient[] | null;
  /** Her own, which come with every page. */
  userIngredients?: Ingredient[] | null;
  pagingInfo?: NutritionPagingInfo | null;
};

export type ShoppingListItem = { name: string; unit: string; value: number };
export type ShoppingListGroup = { name: string; items: ShoppingListItem[] };

/** For a day: in kilocalories, the others in grams. */
export type MacroTargets = { calories: number; fat: number; carbs: number; protein: number };

/** What the member told the calorie calculator, and what it found. This device keeps it. */
export type MacrosRecord = {
  /** Her answers as she left them. A choice is a list with one entry. */
  profile: {
    weight?: string;
    /** Kilograms until she chooses. */
    weightUnit?: 'kg' | 'lb';
    feet?: number[];
    inches?: number[];
    goal?: string[];
    activityLevel?: string[];
  };
  macros: MacroTargets;
  /** Her diet at that time. */
  diet?: NutritionDietType | null;
  calories: number;
};
