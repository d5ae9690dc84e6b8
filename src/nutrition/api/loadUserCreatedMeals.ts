import type { AppDispatch, RootState } from '@/store/store';
import { storeUserCreatedMeals } from '../state/userMeals';
import { getMealsCreatedByUser } from './userMeals';

/** For `useFetched`: loads the member's own recipes, unless they are held. As long as she has none it asks again. */
export const loadUserCreatedMeals =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { userCreatedMealsFetched, userCreatedMeals } = getState().nutrition;
    if (userCreatedMealsFetched) return [null, { data: userCreatedMeals }] as const;
    const meals = await getMealsCreatedByUser();
    if (!meals) return [new Error('Her recipes did not come'), null] as const;
    if (meals.length) dispatch(storeUserCreatedMeals(meals));
    return [null, { data: meals }] as const;
  };
