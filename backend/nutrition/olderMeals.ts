/*
 * Translates between the numbers and names that this API uses and the text ids of the shared
 * meals, favourites and plans. A handler finds the meal by its number, changes it through the same
 * resolvers that GraphQL uses or directly in the plan, then looks it up again and shapes the
 * answer with entryOf. Planned entries differ: their number comes from date and time slot, not
 * from the meal.
 */
import { type Context, Hono } from 'hono';
import { type Env, signedIn } from '../feature';
import { keepPicture } from '../uploads/keepPicture';
import { favourites } from './favourites';
import { catalogue, hasHeart, inRange, type Meal, mealsFor, ownMealsOf } from './meals';
import { ownIngredientsOf, ownRecipes } from './ownRecipes';
import { mealPlans, type PlannedMeal, planMeal, planOf } from './plan';
import { allows, calorieRanges, dietTypes } from './settings';
import { slotOf } from './timeSlots';

// The REST API of earlier releases. It gives the same meals and the same plan as the GraphQL operations, with numbers
// for ids.

export const olderMeals = new Hono<Env>();

/** The same text always gives the same number. */
const numberOf = (id: string) =>
  [...id].reduce((number, letter) => (number * 31 + letter.charCodeAt(0)) % 1_000_000_007, 7);

const rangeName = ({ from, to }: { from: number; to: number }) => `${from}-${to}`;

/**
 * The entry and the meal inside it carry the same number, and the heart is worked out for the
 * member who asks.
 */
function entryOf(c: Context<Env>, meal: Meal) {
  const id = numberOf(meal.id);
  // hasHeart gives a GraphQL resolver whose first argument is unused, hence the placeholder.
  const favourite = hasHeart(meal.id)(undefined as never, c);
  return {
    id,
    meal: {
      id,
      name: meal.name,
      cook_time: meal.cookingTime,
      thumbnail: meal.imageUrl,
      image: meal.imageUrl,
      calories: meal.totalCalories,
      is_new: meal.isNew,
      favourite,
      ...(meal.id.startsWith('user.') && { created_by: signedIn(c).id }),
      meal_plan_meals: [id],
    },
    time_slot: slotOf(meal),
    favourite,
    diet_type: meal.dietType?.type.toLowerCase(),
    calorie_range: meal.calorieRange && rangeName(meal.calorieRange),
    isNew: meal.isNew,
  };
}

/**
 * A number cannot be turned back into its text id, so the number of each meal is computed and
 * compared. The id may be text from a path or a number from JSON; anything non-numeric becomes NaN
 * and matches nothing.
 */
const mealOf = (c: Context<Env>, id: unknown) =>
  mealsFor(c).find((meal) => numberOf(meal.id) === Number(id));
const dietNamed = (name?: string) =>
  dietTypes.find(({ type }) => type.toLowerCase() === name?.toLowerCase())?.id;
/**
 * Compares whole names, so a range from 1500 to 1800 is found only as '1500-1800'.
 */
const rangeNamed = (name?: string) => calorieRanges.find((range) => rangeName(range) === name)?.id;

olderMeals.get('/meals/meal-plan-meals/', (c) => {
  // Filters that are not sent let everything through; without a range, the middle version of each
  // recipe is searched.
  const { q = '', diet_type, calorie_range, time_slot, favourites: hearts } = c.req.query();
  const found = inRange(catalogue, rangeNamed(calorie_range)).filter(
    (meal) =>
      meal.name.toLowerCase().includes(q.toLowerCase()) &&
      allows(dietNamed(diet_type), meal.dietType?.id) &&
      (!time_slot || slotOf(meal) === slotOf({ timeSlot: time_slot })) &&
      // The key alone marks the filter.
      (hearts === undefined || hasHeart(meal.id)(undefined as never, c)),
  );
  return c.json(found.map((meal) => entryOf(c, meal)));
});

olderMeals.get('/meals/meal-plan-meals/featured/', (c) =>
  c.json(catalogue.filter(({ isNew }) => isNew).map((meal) => entryOf(c, meal))),
);

// Both lists accept the same meals and differ only in the shape of the answer.
for (const list of ['meal-plan-meals', 'my-meals']) {
  olderMeals.post(`/meals/${list}/:id/:heart{favourite|remove_favourite}/`, (c) => {
    const meal = mealOf(c, c.req.param('id'));
    if (!meal) return c.notFound();
    const change = c.req.param('heart') === 'favourite' ? 'favouriteMeal' : 'unfavouriteMeal';
    favourites[change]({ mealId: meal.id }, c);
    // Built after the change, so that it shows the new heart.
    const entry = entryOf(c, meal);
    return c.json(list === 'my-meals' ? entry.meal : entry);
  });
}

olderMeals.get('/meals/my-ingredients/', (c) => c.json(ownIngredientsOf(c)));

// Her own recipes. Each has one entry, for the time of the day that it is written for.

olderMeals.get('/meals/my-meal-plan-meals/', (c) =>
  c.json(ownMealsOf(c).map((meal) => entryOf(c, meal))),
);

type SentRecipe = Partial<Record<'name' | 'time_slot' | 'diet_type' | 'calorie_range', string>> &
  Partial<Record<'prep_time' | 'cook_time' | 'serving_size', number>>;

/**
 * What was sent wins, then what the meal has. Only null and undefined fall through, so a sent 0
 * minutes is kept. Steps and ingredients cannot be sent here and are carried over, so that an
 * update does not lose them.
 */
const changes = (recipe: SentRecipe, meal?: Meal) => ({
  name: recipe.name ?? meal?.name ?? '',
  imageUrl: meal?.imageUrl,
  timeSlot: recipe.time_slot ?? meal?.timeSlot,
  dietTypeId: dietNamed(recipe.diet_type) ?? meal?.dietType?.id,
  calorieRangeId: rangeNamed(recipe.calorie_range) ?? meal?.calorieRange?.id,
  preparationTime: recipe.prep_time ?? meal?.preparationTime,
  cookingTime: recipe.cook_time ?? meal?.cookingTime,
  servingSize: recipe.serving_size ?? meal?.servingSize,
  methodSteps: meal?.methodSteps,
  ingredients: meal?.ingredients,
});

olderMeals.post('/meals/my-meals/', async (c) => {
  const { itemId } = ownRecipes.createMeal({ mealData: changes(await c.req.json()) }, c);
  return answerMeal(c, numberOf(itemId), 201);
});

olderMeals.put('/meals/my-meals/:id/', async (c) => change(c, await c.req.json()));

olderMeals.patch('/meals/my-meals/:id/', async (c) => {
  const { image } = await c.req.parseBody();
  // A missing field or plain text in its place is not a File and is refused.
  if (!(image instanceof File)) return c.json({ image: ['There is no picture.'] }, 400);
  // Nothing but the picture changes, since the empty recipe falls back to the meal's values.
  return change(c, {}, keepPicture(c.var.data.uploads, image));
});

olderMeals.post('/meals/my-meal-plan-meals/', async (c) => {
  // Here meal is the number of an existing recipe, and the rest are changes to it.
  const { meal, ...recipe } = await c.req.json();
  return changeEntry(c, meal, recipe);
});

olderMeals.patch('/meals/my-meal-plan-meals/:id/', async (c) =>
  changeEntry(c, c.req.param('id'), await c.req.json()),
);

function answerMeal(c: Context<Env>, id: unknown, status: 200 | 201 = 200) {
  const meal = mealOf(c, id);
  return meal ? c.json(entryOf(c, meal).meal, status) : c.notFound();
}

/**
 * Does nothing for an unknown id; the callers look the meal up again afterwards and answer 404
 * themselves.
 */
function update(c: Context<Env>, id: unknown, recipe: SentRecipe, imageUrl?: string) {
  const meal = mealOf(c, id);
  if (!meal) return;
  // The new picture comes last to replace the old address; without one, nothing is spread and the
  // old one stays.
  const mealData = { ...changes(recipe, meal), ...(imageUrl && { imageUrl }) };
  ownRecipes.updateMeal({ mealId: meal.id, mealData }, c);
}

function change(c: Context<Env>, recipe: SentRecipe, imageUrl?: string) {
  update(c, c.req.param('id'), recipe, imageUrl);
  return answerMeal(c, c.req.param('id'));
}

/**
 * A name sent with an entry is dropped, so the recipe keeps its own.
 */
function changeEntry(c: Context<Env>, id: unknown, { name: _name, ...recipe }: SentRecipe) {
  update(c, id, recipe);
  const meal = mealOf(c, id);
  return meal ? c.json(entryOf(c, meal)) : c.notFound();
}

// Her plan, day by day.

const PLAN = '/meals/user-meal-plan/';

type PlannedEntry = { date: string; time_slot: string; meal: number | { id: number } };

/**
 * Rests on the day and slot alone, so putting another meal in the same place keeps the number.
 */
const plannedId = (date: string, meal: PlannedMeal) => numberOf(`${date} ${slotOf(meal)}`);

/**
 * Its own id replaces the one from entryOf, while the meal inside keeps the recipe's number.
 */
function plannedEntries(c: Context<Env>, from = '', to = '9999') {
  return mealPlans.getMealPlans({ date: from, dateTo: to }, c).flatMap(({ date, meals: planned }) =>
    planned.map((meal) => ({
      ...entryOf(c, meal),
      id: plannedId(date, meal),
      date,
      eaten: false,
    })),
  );
}

/** Plans a meal, and gives its entry. */
function enter(c: Context<Env>, { date, time_slot, meal: sent }: PlannedEntry) {
  const meal = mealOf(c, typeof sent === 'object' ? sent.id : sent);
  // The slot asked for overrides the recipe's, so a lunch can be planned for dinner. An unknown
  // meal plans nothing, and the answer is whatever the slot already holds.
  if (meal) planMeal(planOf(c), date, { ...meal, timeSlot: time_slot, variationId: null });
  return plannedEntries(c, date, date).find(
    (entry) => entry.time_slot === slotOf({ timeSlot: time_slot }),
  );
}

function remove(c: Context<Env>) {
  // The id does not tell the day, so all days are searched. Setting a date that the map already
  // has adds no further turn to the loop.
  for (const [date, planned] of planOf(c)) {
    const left = planned.filter((meal) => plannedId(date, meal) !== Number(c.req.param('id')));
    planOf(c).set(date, left);
  }
}

olderMeals.get(PLAN, (c) =>
  c.json(plannedEntries(c, c.req.query('start_date'), c.req.query('end_date'))),
);

olderMeals.post(PLAN, async (c) => {
  const sent: PlannedEntry | PlannedEntry[] = await c.req.json();
  // A list is entered in order, each answer showing the plan as it is at that point.
  return c.json(Array.isArray(sent) ? sent.map((entry) => enter(c, entry)) : enter(c, sent), 201);
});

olderMeals.patch(`${PLAN}:id/`, async (c) => {
  // Taken out first, so that an entry moved to another day or slot does not also stay at the old
  // one. Its number then follows the new place.
  remove(c);
  return c.json(enter(c, await c.req.json()));
});

olderMeals.delete(`${PLAN}:id/`, (c) => {
  // An unknown id removes nothing and still answers 204.
  remove(c);
  return c.body(null, 204);
});

olderMeals.post(`${PLAN}do-it-for-me/`, async (c) => {
  const { start_date, diet_type, calorie_range } = await c.req.json();
  const dietTypeId = dietNamed(diet_type) ?? '';
  const calorieRangeId = rangeNamed(calorie_range) ?? '';
  mealPlans.doItForMe({ dateFrom: start_date, dietTypeId, calorieRangeId }, c);
  // Answers with the entries of the start date alone.
  return c.json(plannedEntries(c, start_date, start_date));
});

olderMeals.post(`${PLAN}clear/`, (c) => {
  planOf(c).clear();
  return c.json({});
});
