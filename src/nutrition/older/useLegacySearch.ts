/*
 * Keeps the text, the filters and the progress of a meal search in local state, while the meals
 * found come from the store. A search runs once when the screen opens, then on request or after a
 * filter is toggled.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { findMeals, forgetSearch } from '../api/older/meals';

/** In milliseconds. */
const PAUSE = 500;

/** Searches when she asks for it, with the keyboard or by a tag, not with each letter. */
export function useLegacySearch(slot?: string, favourites?: boolean) {
  const dispatch = useAppDispatch();
  const results = useAppSelector(({ meals }) => meals.mealSearchResults);
  const [searchText, setSearchText] = useState('');
  const [filterSlot, setFilterSlot] = useState(slot);
  const [filterFavourites, setFilterFavourites] = useState(!!favourites);
  const [status, setStatus] = useState<'searching' | 'done' | 'failed'>('searching');

  const { search } = useDebouncedSearch(async () => {
    setStatus('searching');
    TrackingServices.Mparticle.logContentSearchedEvent({
      search_text: searchText,
      search_location: 'SearchMeals',
      favourites: filterFavourites,
      search_category: filterSlot,
    });
    const areThere = await dispatch(findMeals({ searchText, filterSlot, filterFavourites }));
    // `undefined` leaves the status as it is, so such a run reports neither success nor failure.
    if (areThere !== undefined) setStatus(areThere ? 'done' : 'failed');
  }, PAUSE);

  // As an effect event it can be left out of the dependencies, so the effect runs on mount and not
  // after each change of the text.
  const begin = useEffectEvent(() => search());
  useEffect(() => {
    begin();
    return forgetSearch;
  }, []);
  // A failed search is tried again on a visit; a finished one is left alone.
  useEachVisit(() => {
    if (status === 'failed') search();
  });

  return {
    results,
    status,
    searchText,
    setSearchText,
    search: () => search(),
    filterSlot,
    toggleSlot: (type: string) => {
      // A second press on the same tag clears the filter. The new slot exists only from the next
      // render on, so the search must not read it within this call.
      setFilterSlot(type === filterSlot ? undefined : type);
      search();
    },
    filterFavourites,
    toggleFavourites: () => {
      setFilterFavourites(!filterFavourites);
      search();
    },
  };
}
