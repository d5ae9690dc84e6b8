import { useFetched } from '@/components/hooks/useFetched';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUserCreatedMeals } from './api/loadUserCreatedMeals';

/** The recipes that the member has written. With a failure, the list may lack some. */
export function useUserCreatedMeals() {
  const dispatch = useAppDispatch();
  const userCreatedMeals = useAppSelector(({ nutrition }) => nutrition.userCreatedMeals);
  const isFetched = useAppSelector(({ nutrition }) => nutrition.userCreatedMealsFetched);
  const { isLoading, failure, reload } = useFetched(() => dispatch(loadUserCreatedMeals()));
  return { fetching: isLoading && !isFetched, userCreatedMeals, failure, reload };
}
