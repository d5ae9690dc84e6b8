export const NutritionText = {
  PERSONALISED_MEAL_PLAN: 'Personalised Meal Plan',
  TODAYS_MENU: "Today's Menu",
  DASHBOARD_MEAL_PLAN_TITLE: 'Meal Plan',
  DASHBOARD_MEAL_PLAN_SUB_TITLE:
    'Our expert nutritionists have created 1000’s of recipes for you to enjoy.',
  ADD_TODAY_MEAL_TITLE: 'Oh no!',
  ADD_TODAY_MEAL_SUB_TITLE: "You haven't added any meals to today's menu.",
  SELECT_DIET_TYPE_TITLE: 'Choose Your Diet Type',
  SELECT_DIET_TYPE_SUB_TITLE: 'We will use your diet type to personalize your meal plan',
  RECIPE_BOOK_CTA_LABEL: 'GET INSPIRED',
  RECIPE_BOOK_CTA_MAIN_TEXT: 'Create your own recipe',
  NO_MEALS_ADDED: 'No meals added',
  NO_FAVOURITES_ADDED: 'No favourites added',
} as const;
