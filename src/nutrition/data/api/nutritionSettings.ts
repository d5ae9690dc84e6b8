/*
 * Reads and changes the member's diet type and calorie range, with one query for each, both sent
 * through the same helper. The last argument of each call repeats the field that its query asks
 * for under Nutrition, so a renamed field must change in both places.
 */
import type { NutritionCalorieRange, NutritionDietType } from '@/helpers/nutritionRecords';
import { sendNutritionQuery } from './sendNutritionQuery';

type MemberSettings = {
  availableDietTypes: NutritionDietType[];
  availableCalorieRanges: NutritionCalorieRange[];
  dietType: NutritionDietType | null;
  calorieRange: NutritionCalorieRange | null;
};

const GET_SETTINGS = `
  query getUserNutritionSettings {
    Nutrition {
      userNutritionSettings {
        availableDietTypes { type id description icon }
        availableCalorieRanges { id from to }
        dietType { type id description icon }
        calorieRange { id from to }
      }
    }
  }
`;

/**
 * Null stands in the place of the variables, as this query takes none.
 */
export const getUserNutritionSettings = () =>
  sendNutritionQuery<MemberSettings>(
    'getUserNutritionSettings',
    GET_SETTINGS,
    null,
    'userNutritionSettings',
  );

/**
 * The change goes out as a query too, not as a mutation.
 */
const UPDATE_SETTINGS = `
  query updateUserNutritionSettings($dietTypeId: String, $calorieRangeId: String) {
    Nutrition {
      updateUserNutritionSettings(dietTypeId: $dietTypeId, calorieRangeId: $calorieRangeId) {
        itemId
        success
        message
      }
    }
  }
`;

/** Null takes a setting away; one that is left out stays. */
export const updateUserNutritionSettings = (
  dietTypeId?: string | null,
  calorieRangeId?: string | null,
) =>
  sendNutritionQuery<{ success: boolean }>(
    'updateUserNutritionSettings',
    UPDATE_SETTINGS,
    { dietTypeId, calorieRangeId },
    'updateUserNutritionSettings',
  );
