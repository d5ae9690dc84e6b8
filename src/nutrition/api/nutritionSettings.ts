/*
 * Fetches the member's diet and calorie range through the nutrition API, sends changes to them,
 * and puts the outcomes in the settings slice. A fetch and a change can overlap, so two counters
 * shared by the module decide whether the chosen values of a fetch may still be stored.
 */
import { present } from '@/helpers/lists';
import type {
  NutritionCalorieRange,
  NutritionChangeResult,
  NutritionDietType,
} from '@/helpers/nutritionRecords';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { AppDispatch, RootState } from '@/store/store';
import { setNutritionSettingsLoading, storeNutritionSettings } from '../state/nutritionSettings';
import { sendNutritionChange, sendNutritionQuery } from './sendNutritionQuery';

/**
 * The lists can be null or hold nulls, so they go through `present` before they are stored. The
 * two chosen values are stored as they come.
 */
type MemberSettings = {
  availableDietTypes?: (NutritionDietType | null)[] | null;
  availableCalorieRanges?: (NutritionCalorieRange | null)[] | null;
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

export const getUserNutritionSettings = () =>
  sendNutritionQuery<MemberSettings>(
    'getUserNutritionSettings',
    GET_SETTINGS,
    null,
    'userNutritionSettings',
  );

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
  sendNutritionChange<NutritionChangeResult>(
    'updateUserNutritionSettings',
    UPDATE_SETTINGS,
    { dietTypeId, calorieRangeId },
    'updateUserNutritionSettings',
  );

/** Counts the fetches and changes. */
let steps = 0;
/** The newest step whose outcome is held. */
let heldStep = 0;

export const getNutritionSettingsAction = () => async (dispatch: AppDispatch) => {
  steps += 1;
  // Taken before the request goes out, so it tells when the question was asked. If this fetch has
  // step 1 and a change ends meanwhile, `heldStep` becomes 2; then 1 > 2 is false, and only the
  // lists are stored.
  const step = steps;
  dispatch(setNutritionSettingsLoading(true));
  const settings = await getUserNutritionSettings();
  if (settings) {
    const { availableDietTypes, availableCalorieRanges, dietType, calorieRange } = settings;
    dispatch(
      storeNutritionSettings({
        availableDietTypes: present(availableDietTypes),
        availableCalorieRanges: present(availableCalorieRanges),
        // She may have chosen anew while the answer was on its way.
        ...(step > heldStep && { dietType, calorieRange }),
      }),
    );
    // An older fetch that lands late must not turn the count back: with 3 held and step 1 landing,
    // it stays 3.
    heldStep = Math.max(heldStep, step);
  }
  // Also reached when no settings came, so that the wait ends.
  dispatch(setNutritionSettingsLoading(false));
};

/** Fetches the settings once for each member and device, and gives what is held then. */
export const getNutritionSettings =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    // A function, because the state has to be read again after the fetch; a value taken before it
    // would be out of date.
    const held = () => getState().offlineData.nutritionSettings;
    if (!held().initialFetched) await dispatch(getNutritionSettingsAction());
    return held();
  };

/** Changes both settings. What the server refuses stays as it was. */
export const setNutritionSettings =
  (
    dietType: NutritionDietType | null,
    calorieRange: NutritionCalorieRange | null,
    onSuccess?: () => void,
    onFailure?: () => void,
  ) =>
  async (dispatch: AppDispatch) => {
    dispatch(setNutritionSettingsLoading(true));
    // Null and not undefined, since a setting that is left out would stay as it was on the server.
    const answer = await updateUserNutritionSettings(
      dietType?.id ?? null,
      calorieRange?.id ?? null,
    );
    if (answer?.success) {
      const { Mparticle } = TrackingServices;
      Mparticle.setProfileAttributesAndSuperProperties({
        [Mparticle.USER_ATTRIBUTES.DietType]: dietType?.type,
        [Mparticle.USER_ATTRIBUTES.CalorieRange]: calorieRange?.id,
      });
      dispatch(storeNutritionSettings({ dietType, calorieRange }));
      // The change takes its number when it has been answered, not when it was sent. A fetch that
      // began while it was under way is therefore older too, and leaves these values alone.
      steps += 1;
      heldStep = steps;
    }
    dispatch(setNutritionSettingsLoading(false));
    // The callbacks come last, when the slice has the new values and the wait is over.
    if (answer?.success) onSuccess?.();
    else onFailure?.();
  };
