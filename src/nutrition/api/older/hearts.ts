import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import type { LegacyMeal } from '../../state/LegacyMealPlanMeal';
import { type HeartedMeal, storeLegacyFavourite } from '../../state/legacyFavourites';

/** `record`: the address of what gets the heart. The slices follow when the server has taken it. */
export const sendHeart =
  (record: string, entry: HeartedMeal, isFavourite: boolean) => async (dispatch: AppDispatch) => {
    const result = await api.fetch(`${record}${isFavourite ? 'favourite' : 'remove_favourite'}/`, {
      method: 'post',
      payload: {},
    });
    const [error] = result;
    if (error) dispatch(tellFailure());
    else dispatch(storeLegacyFavourite(entry, isFavourite));
    return result;
  };

/** The heart of a recipe that the member wrote. `mealPlanMeal` is the id of the entry that shows it. */
export const toggleFavouriteUserMeal = ({
  item,
  value,
  mealPlanMeal,
}: {
  item: LegacyMeal;
  value: boolean;
  mealPlanMeal?: number;
}) => sendHeart(path`/meals/my-meals/${item.id}/`, { id: mealPlanMeal, meal: item }, value);
