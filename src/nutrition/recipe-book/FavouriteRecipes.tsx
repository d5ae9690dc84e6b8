import { useEffect, useEffectEvent } from 'react';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, NutritionText } from '@/constants/texts';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { BookRecipes } from './BookRecipes';
import { EmptyBook } from './EmptyBook';

export function FavouriteRecipes({ navigation }: { navigation: Navigation }) {
  const { favouriteMeals, allFavouriteMealsFetched, fetchingFavourites, getFavouriteMeals } =
    useFavouritesMeals();
  const load = useEffectEvent(() => {
    if (!allFavouriteMealsFetched) getFavouriteMeals();
  });
  useEffect(() => load(), []);

  if (!favouriteMeals) {
    return (
      <LoadingErrorPanel
        loading={fetchingFavourites}
        errorMsg={Errors.LOADING_FAVOURITE_RECIPES_FAILED}
        onReload={getFavouriteMeals}
      />
    );
  }
  return (
    <BookRecipes
      navigation={navigation}
      recipes={favouriteMeals}
      empty={<EmptyBook text={NutritionText.NO_FAVOURITES_ADDED} />}
    />
  );
}
