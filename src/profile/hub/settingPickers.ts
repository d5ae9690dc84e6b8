/*
 * Opens the pickers for units, first day of the week and diet. Each goes through pickOne, which
 * deals in shown names, so values are turned into names on the way in and names back into values
 * on the way out.
 */
import { Constants } from '@/constants/appConstants';
import { MeasurementSystem, type WeekDays } from '@/constants/enums';
import { AppStrings, POPUP_THEME_ID } from '@/constants/texts';
import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { getDayNameFromNum, getDayNumFromName, type StartDay } from '@/helpers/weeks';
import { pickOne } from '../pickOne';

const { TITLE_UNIT_PICKER, TITLE_WEEKDAY_PICKER, TITLE_SELECT_DIET_TYPE } =
  AppStrings.profileSettings;
const { METRIC, IMPERIAL } = Constants.measurementSystem;

/**
 * Gives undefined while no system is known, and the picker then gets no current option.
 */
export const unitsName = (system?: MeasurementSystem) =>
  system && Constants.measurementSystem[system];

export const pickUnits = (
  current: MeasurementSystem | undefined,
  onPick: (system: MeasurementSystem) => void,
) =>
  pickOne({
    title: TITLE_UNIT_PICKER,
    options: [METRIC, IMPERIAL],
    current: unitsName(current),
    popupName: POPUP_THEME_ID.DefaultUnitsPicker,
    // Any name but the imperial one counts as metric. Unlike the other two pickers, this one also
    // calls back when the current choice is picked again.
    onPick: (name) =>
      onPick(name === IMPERIAL ? MeasurementSystem.IMPERIAL : MeasurementSystem.METRIC),
  });

/** Her program's set-up stores a Sunday as 7, her profile as 0, and null counts as one. */
export const startDayName = (day: StartDay = 1): WeekDays =>
  getDayNameFromNum(day === 7 ? 0 : (day ?? 0));

/** Calls back only for another day than the current one. */
export const pickStartDay = (current: StartDay, onPick: (day: number) => void) =>
  pickOne({
    title: TITLE_WEEKDAY_PICKER,
    options: Object.values(Constants.weekDays),
    current: startDayName(current),
    popupName: POPUP_THEME_ID.PlannerStartDay,
    // Compares names, not numbers, as Sunday has several: with a current day of 7, picking Sunday
    // finds the same name and does nothing, though its number may be 0.
    onPick: (name) => name !== startDayName(current) && onPick(getDayNumFromName(name)),
  });

/** Calls back only for another diet than the current one. */
export const pickDietType = (
  dietTypes: readonly NutritionDietType[],
  current: NutritionDietType,
  onPick: (dietType: NutritionDietType) => void,
) =>
  pickOne({
    title: TITLE_SELECT_DIET_TYPE,
    options: dietTypes.map(({ type }) => type),
    current: current.type,
    popupName: POPUP_THEME_ID.ProfileDietTypePicker,
    onPick: (name) => {
      // The picker returns only the type's name, while the caller needs the whole record, so it is
      // looked up again in the same list.
      const chosen = dietTypes.find(({ type }) => type === name);
      if (chosen && name !== current.type) onPick(chosen);
    },
  });
