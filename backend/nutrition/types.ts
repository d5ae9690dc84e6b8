/** What the nutrition API knows. Changes are queries there too. */
export const types = `
  extend type Query {
    Nutrition: Nutrition!
  }
  extend type Nutrition {
    meal(mealId: String!): Meal
    recipesScreen(dietTypeId: String): RecipesScreen
    searchMeals(
      pageSize: Int, pageNumber: Int, searchQuery: String,
      dietTypeId: String, timeSlot: String, calorieRangeId: String
    ): MealSearchPage!

    favouriteMeals: [Meal!]!
    favouriteMeal(mealId: String!): NutritionChange!
    unfavouriteMeal(mealId: String!): NutritionChange!

    userNutritionSettings: NutritionSettings!
    updateUserNutritionSettings(dietTypeId: String, calorieRangeId: String): NutritionChange!

    getMealPlans(date: String!, dateTo: String): [MealPlan!]!
    addMealDataToPlan(mealData: UserMealInput!, datesTo: [String!]!): MealPlansChange!
    addMealToPlan(mealId: String!, datesTo: [String!]!): MealPlansChange!
    removeMealFromPlan(mealId: String!, dateTo: String!): NutritionChange!
    duplicateMealPlan(dateFrom: String!, datesTo: [String!]!): NutritionChange!
    createMealPlan(datesTo: [String]!, meals: [UserMealInput!]!): NutritionChange!
    deleteMealPlan(planDate: String!): NutritionChange!
    doItForMe(
      dateFrom: String!, dateTo: String, dietTypeId: String!, calorieRangeId: String!
    ): FilledMealPlan!
    shoppingList(dateFrom: String!, dateTo: String!): [ShoppingListGroup!]!

    userCreatedMeals: [Meal!]!
    createMeal(mealData: UserMealInput!): NutritionChange!
    updateMeal(mealId: String!, mealData: UserMealInput!): NutritionChange!
    deleteMeal(mealId: String!): NutritionChange!

    getIngredients(pageSize: Int, pageNumber: Int, searchQuery: String): IngredientPage!
    createIngredient(ingredientData: UserIngredientInput!): NutritionChange!
    deleteIngredient(ingredientId: String!): NutritionChange!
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
  type MealPlansChange {
    success: Boolean!
    message: String
    mealPlans: [MealPlan!]
  }
  type FilledMealPlan {
    success: Boolean!
    message: String
    mealPlan: MealPlan
  }
  type RecipesScreen {
    sections: [ContentSection!]!
  }
  type PagingInfo {
    pageSize: Int!
    pageNumber: Int!
    searchQuery: String
    totalPages: Int!
  }
  type MealSearchPage {
    meals: [Meal!]!
    userMeals: [Meal!]!
    pagingInfo: PagingInfo!
  }
  type IngredientPage {
    ingredients: [Ingredient!]!
    userIngredients: [Ingredient!]!
    pagingInfo: PagingInfo!
  }
  type ShoppingListGroup {
    name: String!
    items: [ShoppingListItem!]!
  }
  type ShoppingListItem {
    name: String!
    unit: String!
    value: Float!
  }

  type MealPlan {
    id: ID!
    date: String!
    createdAt: String
    updatedAt: String
    meals: [Meal]!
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
    variationId: String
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

  input UserMealInput {
    id: ID
    name: String!
    imageUrl: String
    cookingTime: Int
    preparationTime: Int
    servingSize: Int
    dietTypeId: String
    isNew: Boolean
    allergyInformation: String
    methodSteps: [String]
    calorieRangeId: String
    timeSlot: String
    ingredients: [MealIngredientInput!]
    isFavourite: Boolean
    variations: [UserMealInput!]
    variationId: String
  }
  input MealIngredientInput {
    unit: String!
    amount: Float!
    ingredient: IngredientInput!
  }
  input IngredientInput {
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
    nutritionInformation: NutritionInformationInput!
    alternativeIngredients: [IngredientInput!]
  }
  input NutritionInformationInput {
    id: ID
    calories: Float!
    protein: Float!
    carbs: Float!
    fat: Float!
    ofWhichSugars: Float
    ofWhichSaturatedFats: Float
  }
  input UserIngredientInput {
    name: String!
    unit: String!
    value: Float
    servingSize: Float
    nutritionInformation: NutritionInformationInput!
  }
`;
