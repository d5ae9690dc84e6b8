/*
 * Lists the favourite meals and, through useMissing, deals with those that have not been fetched.
 * The same panel serves as the whole view when there is nothing to list, and as the footer when
 * there is something but not everything.
 */
import { useMissing } from '@/components/hooks/useMissing';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, NutritionText } from '@/constants/texts';
import { viewChanged } from '@/platform/secondTap';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { BookRecipes } from './BookRecipes';
import { EmptyBook } from './EmptyBook';

export function FavouriteRecipes({ navigation }: { navigation: Navigation }) {
  // The flag, not the length, tells whether the list is complete: one meal without the flag shows
  // that meal with the panel below it.
  const { favouriteMeals, allFavouriteMealsFetched, getFavouriteMeals } = useFavouritesMeals();
  const { failure, reload } = useMissing(!allFavouriteMealsFetched, getFavouriteMeals);

  const unloaded = (
    <LoadingErrorPanel
      loading={!failure}
      errorMsg={Errors.LOADING_FAVOURITE_RECIPES_FAILED}
      onReload={reload}
    />
  );
  // Some may be there already, because she has pressed their hearts.
  if (!favouriteMeals?.length && !allFavouriteMealsFetched) return unloaded;
  // With no favourites this is reached just when all are fetched, so the empty text is true.
  return (
    <BookRecipes
      navigation={navigation}
      recipes={favouriteMeals ?? []}
      empty={<EmptyBook text={NutritionText.NO_FAVOURITES_ADDED} />}
      footer={allFavouriteMealsFetched ? undefined : unloaded}
      // The row goes, and the next one moves under her finger.
      onHeartPress={viewChanged}
    />
  );
}
