export const FavouritesText = {
  FAVOURITES: 'Favourites',
  MY_FAVOURITES: 'My Favourites',
} as const;
