export const ingredientFields = `
  id
  name
  type
  group
  unitType
  isItemsNumber
  isSpoonValues
  servingSize
  servingGramsPerMl
  allergens
  nutritionInformation { id calories protein carbs fat ofWhichSugars ofWhichSaturatedFats }
`;

const variationFields = `
  id
  name
  imageUrl
  cookingTime
  preparationTime
  servingSize
  dietType { id type description icon }
  isNew
  allergyInformation
  methodSteps
  calorieRange { id from to }
  timeSlot
  totalCalories
  totalProtein
  totalCarbs
  totalFat
  ingredients {
    unit
    amount
    ingredient {
      ${ingredientFields}
      alternativeIngredients { ${ingredientFields} }
    }
  }
`;

/** What every operation selects that answers with meals. */
export const mealFields = `
  ${variationFields}
  isFavourite
  variations { ${variationFields} }
`;
