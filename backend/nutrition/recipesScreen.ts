/*
 * Composes the sections of the recipes tab from the catalogue. The diet filter runs once at the
 * start, and the sections draw on what it leaves. The order of the array is the order of the
 * sections.
 */
import { items, viewAll } from '../content/sections';
import { catalogue, type Meal } from './meals';
import { allows } from './settings';

/**
 * Number keeps the sum arithmetic if the times are text: '5' and '20' give 25, not '520'.
 */
const minutes = ({ preparationTime, cookingTime }: Meal) =>
  Number(preparationTime) + Number(cookingTime);

/** The recipes tab as editors compose it, with what somebody with this diet eats. */
export function recipesScreen({ dietTypeId }: { dietTypeId?: string | null }) {
  const meals = catalogue.filter(({ dietType }) => allows(dietTypeId, dietType?.id));
  const ofSlot = (timeSlot: string) => meals.filter((meal) => meal.timeSlot === timeSlot);
  // The time slot is also the section's id. It shows eight meals at most; viewAll carries the slot
  // for the rest.
  const carousel = (timeSlot: string, title: string) =>
    items(timeSlot, 'regular-carousel', {
      title,
      viewAll: viewAll({ type: 'actions-open-meals-by-time-slot', timeSlot }),
      items: ofSlot(timeSlot).slice(0, 8),
    });
  // Found by name: with another name, or a diet that excludes it, the section has no items.
  const featured = meals.filter(({ name }) => name === 'Green Goodness');

  return {
    sections: [
      items('recipe-of-the-week', 'featured-carousel', {
        title: 'Recipe of the week',
        items: featured,
      }),
      carousel('breakfast', 'Start the day'),
      carousel('lunch', 'Lunch, packed or at home'),
      items('quick', 'boxed-list', {
        title: 'Dinner in half an hour',
        items: ofSlot('dinner')
          .toSorted((a, b) => minutes(a) - minutes(b))
          .slice(0, 4),
      }),
      carousel('dinner', 'Slow evenings'),
      items('new', 'scroll-item-grid', {
        title: 'New in the kitchen',
        items: meals.filter(({ isNew }) => isNew),
      }),
      carousel('snack', 'Something small'),
      carousel('post-workout', 'After your workout'),
    ],
  };
}
