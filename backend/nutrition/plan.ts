import type { Context } from 'hono';
import { addDays, day, mondayOf } from '../days';
import { type Env, signedIn } from '../feature';
import { changed } from './changed';
import { findMeal, type Meal, type MealInput, mealFromInput, versionFor } from './meals';
import { menuFor } from './menu';
import { slotOf } from './timeSlots';

/** A meal as it was planned, and the variation that she eats; null is the meal itself. */
export type PlannedMeal = Meal & { variationId: string | null };

/** What a member plans to eat, by days as 2025-03-01. A day has one meal for each time slot. */
export type MealPlan = Map<string, PlannedMeal[]>;

/** The plan of the member who asks, behind the GraphQL operations and the REST API alike. */
export function planOf(c: Context<Env>): MealPlan {
  const { mealPlans } = c.var.data;
  const { id } = signedIn(c);
  const plan = mealPlans.get(id) ?? new Map();
  mealPlans.set(id, plan);
  return plan;
}

/** Plans a meal, in the place of the one that the day has for this time slot. */
export function planMeal(plan: MealPlan, date: string, meal: PlannedMeal) {
  const others = (plan.get(date) ?? []).filter((other) => slotOf(other) !== slotOf(meal));
  plan.set(date, [...others, meal]);
}

/** The days from one to another, both included, that have something planned. */
export const plannedDays = (plan: MealPlan, from: string, to = from) =>
  [...plan]
    .filter(([date]) => date >= from && date <= to)
    .sort(([a], [b]) => a.localeCompare(b))
    .map(([date, meals]) => ({ id: `meal-plan-${date}`, date, meals }));

const plan = (meal: Meal, variationId?: string | null): PlannedMeal => ({
  ...meal,
  variationId: variationId ?? null,
});

function planOn(c: Context<Env>, dates: readonly string[], meals: readonly PlannedMeal[]) {
  const hers = planOf(c);
  for (const date of dates) for (const meal of meals) planMeal(hers, date, meal);
  const mealPlans = dates.flatMap((date) => plannedDays(hers, date));
  return { success: true, message: null, mealPlans };
}

type Dated = { datesTo: string[] };

export const mealPlans = {
  getMealPlans: ({ date, dateTo }: { date: string; dateTo?: string }, c: Context<Env>) =>
    plannedDays(planOf(c), date, dateTo),

  addMealDataToPlan: ({ mealData, datesTo }: Dated & { mealData: MealInput }, c: Context<Env>) =>
    planOn(c, datesTo, [sent(mealData)]),

  addMealToPlan({ mealId, datesTo }: Dated & { mealId: string }, c: Context<Env>) {
    const meal = findMeal(c, mealId);
    return planOn(c, datesTo, meal ? [plan(meal)] : []);
  },

  createMealPlan({ meals, datesTo }: Dated & { meals: MealInput[] }, c: Context<Env>) {
    planOn(c, datesTo, meals.map(sent));
    return changed(datesTo.join());
  },

  removeMealFromPlan({ mealId, dateTo }: { mealId: string; dateTo: string }, c: Context<Env>) {
    const hers = planOf(c);
    const meals = hers.get(dateTo) ?? [];
    const left = meals.filter(({ id }) => id !== mealId);
    hers.set(dateTo, left);
    return changed(mealId, left.length < meals.length);
  },

  duplicateMealPlan({ dateFrom, datesTo }: Dated & { dateFrom: string }, c: Context<Env>) {
    const hers = planOf(c);
    for (const date of datesTo) hers.set(date, [...(hers.get(dateFrom) ?? [])]);
    return changed(dateFrom);
  },

  deleteMealPlan: ({ planDate }: { planDate: string }, c: Context<Env>) =>
    changed(planDate, planOf(c).delete(planDate)),

  /** Fills a day; what was planned for it goes. */
  doItForMe(
    asked: { dateFrom: string; dietTypeId: string; calorieRangeId: string },
    c: Context<Env>,
  ) {
    const { dateFrom, dietTypeId, calorieRangeId } = asked;
    const meals = menuFor(dateFrom, dietTypeId, calorieRangeId).map((meal) => plan(meal));
    const hers = planOf(c).set(dateFrom, meals);
    return { success: true, message: null, mealPlan: plannedDays(hers, dateFrom)[0] };
  },
};

const sent = (input: MealInput) => plan(mealFromInput(input, input.id ?? ''), input.variationId);

/** The member in the middle of a program has planned this week and the next, today with a lighter dinner. */
export function firstMealPlans() {
  const monday = mondayOf(day());
  const days = Array.from({ length: 14 }, (_, i) => addDays(monday, i));
  const hers: MealPlan = new Map(
    days.map((date) => [date, menuFor(date, '2', '2').map((meal) => plan(meal))]),
  );
  const dinner = hers.get(day())?.find(({ timeSlot }) => timeSlot === 'dinner');
  if (dinner) dinner.variationId = versionFor(dinner, '1')?.id ?? null;
  return new Map<number, MealPlan>([[1204, hers]]);
}
