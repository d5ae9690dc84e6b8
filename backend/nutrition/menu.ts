/*
 * Picks a day's menu from the catalogue without chance, so the same date, diet and range give the
 * same meals. Up to 30 combinations are tried, and the first whose calories fit wins; if none
 * fits, the first combination is used.
 */
import { catalogue, inRange, type Meal } from './meals';
import { allows, findRange } from './settings';
import { timeSlots } from './timeSlots';

const DAY = 24 * 60 * 60 * 1000;

/** A meal for each time slot, another choice every day, together within the calorie range. */
export function menuFor(date: string, dietTypeId: string, calorieRangeId: string): Meal[] {
  const suitable = inRange(catalogue, calorieRangeId).filter((meal) =>
    allows(dietTypeId, meal.dietType?.id),
  );
  const courses = timeSlots.map((slot) => suitable.filter(({ timeSlot }) => timeSlot === slot));
  // Days since 1 January 1970, so the starting choice moves on by one each day.
  const first = Math.round(Date.parse(date) / DAY);
  // Each course steps at its own pace: from day 10, turn 1 takes index 12 % 7 = 5 in a second
  // course of 7 meals. A course without meals is left out.
  const menu = (turn: number) =>
    courses.flatMap((meals, course) => meals[(first + turn * (course + 1)) % meals.length] ?? []);

  const { from = 0, to = Number.POSITIVE_INFINITY } = findRange(calorieRangeId) ?? {};
  const suits = (meals: Meal[]) => {
    const calories = meals.reduce((sum, { totalCalories }) => sum + totalCalories, 0);
    return calories >= from && calories <= to;
  };
  const tried = Array.from({ length: 30 }, (_, turn) => menu(turn));
  return tried.find(suits) ?? menu(0);
}
