import { NUTRITION_EATING_TIME as EatingTime } from '@/constants/contentModel';

const titles = new Map<string, { one: string; many: string }>([
  [EatingTime.Breakfast, { one: 'Breakfast', many: 'Breakfasts' }],
  [EatingTime.Lunch, { one: 'Lunch', many: 'Lunches' }],
  [EatingTime.Dinner, { one: 'Dinner', many: 'Dinners' }],
  [EatingTime.SnacksAndDesserts, { one: 'Snack/Dessert', many: 'Snacks & Desserts' }],
  [EatingTime.PostWorkout, { one: 'Post Workout', many: 'Post Workout' }],
  ['favourite', { one: 'Favourite', many: 'Favourites' }],
]);

export const getNutritionEatingTimeTitle = (eatingTime: string, plural = false) =>
  titles.get(eatingTime)?.[plural ? 'many' : 'one'];

/**
 * The eating time that a meal's stored time slot or a title names. Members' own recipes are stored
 * with the words of their picker, such as "Snacks and Desserts" and "Post workout".
 */
export function timeSlotToBEFormat(timeSlot: string) {
  const name = timeSlot.toLowerCase();
  if (name.startsWith('snack')) return EatingTime.SnacksAndDesserts;
  return name === 'post workout' ? EatingTime.PostWorkout : name;
}

export const timeSlotToFeFormat = (eatingTime: string) =>
  eatingTime === 'Snack' ? 'Snacks & Desserts' : eatingTime;
