export type NutritionInformation = {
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
  unitType?: string | null;
  /** Grams or millilitres of one item; for a member's own, what she entered its values for. */
  servingSize?: number | null;
  servingGramsPerMl?: number | null;
  nutritionInformation: NutritionInformation;
};

/** An ingredient as part of a meal. */
export type MealIngredient = { ingredient: Ingredient; unit: string; amount: number };

export type NutritionDietType = { id: string; type: string };

/** Daily calories, both ends included. */
export type NutritionCalorieRange = { id: string; from: number; to: number };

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
  isNew?: boolean | null;
  isFavourite?: boolean | null;
  totalCalories: number;
  totalProtein: number;
  totalCarbs: number;
  totalFat: number;
};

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
