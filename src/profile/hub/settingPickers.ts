import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { Constants } from '@/constants/appConstants';
import { MeasurementSystem, type WeekDays } from '@/constants/enums';
import { AppStrings, POPUP_THEME_ID } from '@/constants/texts';
import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { getDayNameFromNum, getDayNumFromName } from '@/helpers/weeks';

const { TITLE_UNIT_PICKER, TITLE_WEEKDAY_PICKER, TITLE_SELECT_DIET_TYPE } =
  AppStrings.profileSettings;
const { METRIC, IMPERIAL } = Constants.measurementSystem;

/** Opens a wheel with one column. */
function pick<Name extends string>(
  title: string,
  names: readonly Name[],
  current: Name | undefined,
  popupName: POPUP_THEME_ID,
  onPick: (name: Name) => void,
) {
  initializeAndActivatePicker(
    {
      pickerTitleText: title,
      pickerData: names,
      selectedValue: current === undefined ? [] : [current],
      pickerTextEllipsisLen: 30,
      onPickerConfirm: ([name]) => onPick(name as Name),
    },
    popupName,
  );
}

export const unitsName = (system?: MeasurementSystem) =>
  system && Constants.measurementSystem[system];

export const pickUnits = (
  current: MeasurementSystem | undefined,
  onPick: (system: MeasurementSystem) => void,
) =>
  pick(
    TITLE_UNIT_PICKER,
    [METRIC, IMPERIAL],
    unitsName(current),
    POPUP_THEME_ID.DefaultUnitsPicker,
    (name) => onPick(name === IMPERIAL ? MeasurementSystem.IMPERIAL : MeasurementSystem.METRIC),
  );

/** Her program's set-up stores a Sunday as 7, her profile as 0. */
export const startDayName = (day?: number): WeekDays =>
  getDayNameFromNum(day === 7 ? 0 : (day ?? 1));

/** Calls back only for another day than the current one. */
export const pickStartDay = (current: number | undefined, onPick: (day: number) => void) =>
  pick(
    TITLE_WEEKDAY_PICKER,
    Object.values(Constants.weekDays),
    startDayName(current),
    POPUP_THEME_ID.PlannerStartDay,
    (name) => name !== startDayName(current) && onPick(getDayNumFromName(name)),
  );

/** Calls back only for another diet than the current one. */
export const pickDietType = (
  dietTypes: readonly NutritionDietType[],
  current: NutritionDietType,
  onPick: (dietType: NutritionDietType) => void,
) =>
  pick(
    TITLE_SELECT_DIET_TYPE,
    dietTypes.map(({ type }) => type),
    current.type,
    POPUP_THEME_ID.ProfileDietTypePicker,
    (name) => {
      const chosen = dietTypes.find(({ type }) => type === name);
      if (chosen && name !== current.type) onPick(chosen);
    },
  );
