import type { Feature } from '../feature';
import { favourites } from './favourites';
import { settings } from './settings';

export const nutrition: Feature = {
  types: `
    extend type Query {
      Nutrition: Nutrition!
    }
    extend type Nutrition {
      meal(mealId: String!): Meal
      favouriteMeals: [Meal!]!
      favouriteMeal(mealId: String!): NutritionChange!
      unfavouriteMeal(mealId: String!): NutritionChange!
      userNutritionSettings: NutritionSettings!
      updateUserNutritionSettings(dietTypeId: String, calorieRangeId: String): NutritionChange!
    }
    type NutritionSettings {
      availableDietTypes: [DietType!]!
      availableCalorieRanges: [CalorieRange!]!
      dietType: DietType
      calorieRange: CalorieRange
    }
    type NutritionChange {
      itemId: String
      success: Boolean!
      message: String
    }
    type Meal {
      id: ID!
      name: String!
      imageUrl: String
      cookingTime: Int
      preparationTime: Int
      servingSize: Int
      dietType: DietType
      isNew: Boolean
      allergyInformation: String
      methodSteps: [String!]
      calorieRange: CalorieRange
      timeSlot: String
      totalCalories: Float!
      totalProtein: Float!
      totalCarbs: Float!
      totalFat: Float!
      ingredients: [MealIngredient!]
      isFavourite: Boolean
      variations: [Meal!]
    }
    type MealIngredient {
      unit: String!
      amount: Float!
      ingredient: Ingredient!
    }
    type Ingredient {
      id: ID!
      name: String!
      type: String
      group: String
      unitType: String
      isItemsNumber: Boolean
      isSpoonValues: Boolean
      servingSize: Float
      servingGramsPerMl: Float
      allergens: String
      nutritionInformation: NutritionInformation!
      alternativeIngredients: [Ingredient!]
    }
    type NutritionInformation {
      id: ID
      calories: Float!
      protein: Float!
      carbs: Float!
      fat: Float!
      ofWhichSugars: Float
      ofWhichSaturatedFats: Float
    }
    type DietType {
      id: ID!
      type: String!
      description: String
      icon: String
    }
    type CalorieRange {
      id: ID!
      from: Int!
      to: Int!
    }
  `,
  resolvers: {
    Nutrition: { ...settings, ...favourites },
  },
};
